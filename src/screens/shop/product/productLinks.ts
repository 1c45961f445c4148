/*
 * Leads from a product on to the scanner or the label page by way of the router.
 */
import { router } from 'expo-router';
import type { LabelParams } from '@/lib/barcode/label/flow/purpose';

/**
 * Replaces the current page, so going back does not return to it.
 */
export function scanAnother(): void {
  router.replace('/scan');
}

export function scanFor(target: string): void {
  router.push({ pathname: '/scan', params: { for: target } });
}

export function openLabel(params: LabelParams): void {
  router.push({ pathname: '/label', params });
}
