/*
 * Shares data as a named JSON file, indented by two spaces.
 */
import { shareJson } from '@/platform/share/share';

export function downloadJson(fileName: string, data: unknown): Promise<void> {
  return shareJson(fileName, JSON.stringify(data, null, 2));
}
