const WEB_ADDRESS = /^https?:\/\/[^\s/]\S*$/i;

/** Only such an address may be opened: any other scheme could run a script or start another app. */
export function isWebAddress(value: unknown): value is string {
  return typeof value === 'string' && WEB_ADDRESS.test(value);
}
