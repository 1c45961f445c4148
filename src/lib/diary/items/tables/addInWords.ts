/** What goes with a dish without being the dish. Folded, and matched as whole words. */
export const ADD_IN_WORDS: readonly string[] = [
  ['honey', 'μελι'],
  ['olive oil', 'ελαιολαδο', 'λαδι', 'ladi'],
  ['sugar', 'ζαχαρη'],
  ['milk', 'γαλα'],
  ['feta', 'φετα'],
  ['tzatziki', 'τζατζικι'],
  ['bread', 'ψωμι'],
  ['pita', 'πιτα'],
  ['butter', 'βουτυρο'],
  ['jam', 'μαρμελαδα'],
  ['ketchup'],
  ['mustard', 'μουσταρδα'],
  ['mayo', 'μαγιονεζα'],
].flat();
