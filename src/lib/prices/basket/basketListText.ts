/** A shopping list in plain text, for any app that it is shared with. */
export function basketListText(title: string, items: readonly { name: string; qty: number }[]): string {
  return [title, ...items.map(({ name, qty }) => `- ${timesQty(qty, name)}`)].join('\n');
}

/** "3 × …", and for a single pack the text alone. */
export function timesQty(qty: number, text: string): string {
  return qty > 1 ? `${qty} × ${text}` : text;
}
