const SHELF_TARGET = /^pk:[A-Za-z0-9_-]{1,64}$/;

/** Whether a text from outside can be the external id of a shelf product. */
export function isShelfTarget(text: string): boolean {
  return SHELF_TARGET.test(text);
}
