/** Greek alphabetical order, blind to case and accents, in which "No 9" goes before "No 10". */
export const collate = new Intl.Collator('el', { sensitivity: 'base', numeric: true }).compare;
