/** European labels give salt, which is defined as 2.5 times the sodium. */
const SODIUM_MG_PER_SALT_GRAM = 400;

export function sodiumMgOf(saltG: number): number {
  return Math.round(saltG * SODIUM_MG_PER_SALT_GRAM);
}

export function saltGramsOf(sodiumMg: number): number {
  return sodiumMg / SODIUM_MG_PER_SALT_GRAM;
}
