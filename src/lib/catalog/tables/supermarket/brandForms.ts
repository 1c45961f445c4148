// The ways people spell a brand, for the rows' aliases.
export const DELTA = ['delta', 'δέλτα', 'δελτα'];
/**
 * Four forms of its own, then DELTA's three, so a Vitaline row answers to its maker's name too.
 */
export const VITALINE = ['vitaline', 'delta vitaline', 'δέλτα vitaline', 'δελτα vitaline', ...DELTA];
/**
 * The Greek form is given with and without its accent.
 */
export const FAGE = ['fage', 'φάγε', 'φαγε'];
export const MEVGAL = ['mevgal', 'μεβγάλ', 'μεβγαλ'];
export const OLYMPOS = ['olympos', 'olympus', 'όλυμπος', 'ολυμπος'];
export const KRI_KRI = ['kri kri', 'krikri', 'κρι κρι'];
export const DODONI = ['dodoni', 'δωδώνη', 'δωδωνη'];
export const KATSELIS = ['katselis', 'κατσέλης', 'κατσελης'];
export const LIDL = ['lidl', 'λιντλ'];
export const AB = ['vasilopoulos', 'βασιλόπουλος'];
