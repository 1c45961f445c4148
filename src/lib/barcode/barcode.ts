const UPC_E_DIGITS = 8;
const UPC_A_DIGITS = 12;
const EAN_8_DIGITS = 8;
const EAN_13_DIGITS = 13;

type RawCode = string | number | null | undefined;

function digitsOf(value: RawCode): string {
  return String(value ?? '').replace(/\D/g, '');
}

/** The GS1 check digit that follows these digits. */
export function gtinCheckDigit(digits: string): number {
  const sum = [...digits].reverse().reduce((total, digit, place) => total + Number(digit) * (place % 2 ? 1 : 3), 0);
  return (10 - (sum % 10)) % 10;
}

export function hasValidCheckDigit(value: RawCode): boolean {
  const digits = digitsOf(value);
  return digits.length >= EAN_8_DIGITS && Number(digits.at(-1)) === gtinCheckDigit(digits.slice(0, -1));
}

/** The last of the six digits tells where the zeros were left out. */
function withZerosRestored(six: string): string {
  const last = Number(six.at(-1));
  if (last <= 2) return `${six.slice(0, 2)}${last}0000${six.slice(2, 5)}`;
  if (last <= 4) return `${six.slice(0, last)}00000${six.slice(last, 5)}`;
  return `${six.slice(0, 5)}0000${last}`;
}

/** The UPC-A code that a UPC-E code is short for. Its check digit is carried over, not checked. */
export function expandUpcE(value: RawCode): string | null {
  const [, system, six, check] = /^([01])(\d{6})(\d)$/.exec(digitsOf(value)) ?? [];
  return six ? `${system}${withZerosRestored(six)}${check}` : null;
}

/** Without the scanner's word for it, eight digits are EAN-8 whenever they can be. */
function isUpcE(digits: string, type: string | null): boolean {
  return digits.length === UPC_E_DIGITS && (type ? type === 'upc_e' : !hasValidCheckDigit(digits));
}

function asEan(digits: string): string {
  if (digits.length === UPC_A_DIGITS) return `0${digits}`;
  return digits.length === EAN_13_DIGITS + 1 ? digits.replace(/^0/, '') : digits;
}

/** The one form in which barcodes are compared and stored: 8 or 13 digits with a valid check digit. */
export function normalizeBarcode(raw: RawCode, type: string | null = null): string | null {
  const digits = digitsOf(raw);
  const code = asEan(isUpcE(digits, type) ? (expandUpcE(digits) ?? '') : digits);
  return [EAN_8_DIGITS, EAN_13_DIGITS].includes(code.length) && hasValidCheckDigit(code) ? code : null;
}
