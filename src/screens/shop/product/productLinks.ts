import { router } from 'expo-router';
import { hrefOf } from '@/shell/navigation/path';

export function scanAnother(): void {
  router.replace('/scan');
}

export function scanFor(target: string): void {
  router.push({ pathname: '/scan', params: { for: target } });
}

export function openLabel(params: Record<string, string>): void {
  router.push(hrefOf(`/label?${new URLSearchParams(params)}`));
}
