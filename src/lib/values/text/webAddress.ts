const WEB_ADDRESS = /^https?:\/\/[^\s/]\S*$/i;

/** Only such an address may be opened: any other scheme could run a script or start another app. */
export function isWebAddress(value: unknown): value is string {
  return typeof value === 'string' && WEB_ADDRESS.test(value);
}

/** "example.com" of "https://www.example.com/a"; empty for what is no address. */
export function hostOf(address: string): string {
  try {
    return new URL(address).hostname.replace(/^www\./, '');
  } catch {
    return '';
  }
}
