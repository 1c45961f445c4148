/*
 * Crosses one yogurt's shared values with a list of flavours, giving a supermarket row for each.
 * It stops at rows: ids and micronutrients are made when a row passes through supermarketFood.
 */
import { VITALINE } from './brandForms';
import type { SupermarketRow } from './row';

/**
 * The key ends the slug, as 'forest-fruit' does in 'delta-vitaline-forest-fruit', and stored ids
 * are made from slugs, so a shipped key has to stay as it is. en and el can be reworded, but they
 * feed both the names and the aliases. forms holds further spellings, in Latin or Greek letters.
 */
const FLAVOURS = [
  { key: 'vanilla', en: 'vanilla', el: 'βανίλια', forms: ['vitaline vanilia', 'vitaline βανιλια'] },
  { key: 'chocolate', en: 'chocolate', el: 'σοκολάτα', forms: ['vitaline cocoa', 'vitaline σοκολατα'] },
  { key: 'peach', en: 'peach', el: 'ροδάκινο', forms: ['vitaline rodakino'] },
  { key: 'forest-fruit', en: 'forest fruit', el: 'κόκκινα φρούτα', forms: ['vitaline red fruit', 'vitaline φρουτα του δασους'] },
  { key: 'coconut', en: 'coconut', el: 'καρύδα', forms: ['vitaline karyda'] },
  { key: 'mango', en: 'mango', el: 'μάνγκο', forms: ['vitaline mango'] },
  { key: 'blueberry', en: 'blueberry', el: 'μύρτιλο', forms: ['vitaline myrtilo'] },
  { key: 'raspberry', en: 'raspberry', el: 'σμέουρο', forms: ['vitaline smeouro'] },
  { key: 'caramel', en: 'caramel', el: 'καραμέλα', forms: ['vitaline karamela'] },
  { key: 'pistachio', en: 'pistachio', el: 'φιστίκι', forms: ['vitaline fistiki'] },
  { key: 'cookie', en: 'cookie', el: 'μπισκότο', forms: ['vitaline biscuit', 'vitaline μπισκοτο'] },
  { key: 'plain', en: 'plain', el: 'φυσικό', forms: ['vitaline natural', 'vitaline φυσικο'] },
  { key: 'coffee', en: 'coffee', el: 'καφές', forms: ['vitaline cafe'] },
  { key: 'lemon', en: 'lemon', el: 'λεμόνι', forms: ['vitaline lemoni'] },
  { key: 'cherry', en: 'cherry', el: 'κεράσι', forms: ['vitaline kerasi'] },
  { key: 'fig', en: 'fig', el: 'σύκο', forms: ['vitaline syko'] },
  { key: 'honey', en: 'honey', el: 'μέλι', forms: ['vitaline meli'] },
  { key: 'apricot', en: 'apricot', el: 'βερύκοκο', forms: ['vitaline verykoko'] },
  { key: 'banana', en: 'banana', el: 'μπανάνα', forms: ['vitaline banana', 'vitaline μπανανα'] },
];

/**
 * Per 100 g, apart from the 170 g serving, which comes to about 105 kcal and 15 g of protein.
 * Sugars stay below the carbohydrate, and saturated fat below the fat.
 */
const EVERY_FLAVOUR = { kcal: 62, p: 8.8, c: 5.1, f: 0.4, grams: 170, sugars: 4.2, satFat: 0.1, sodium: 36, calcium: 120, tags: ['dairy', 'yogurt', 'delta', 'vitaline'] };

/** One protein yogurt in its flavours. Strawberry has values of its own, and stands among the core products. */
export const VITALINE_FLAVOURS: readonly SupermarketRow[] = FLAVOURS.map(({ key, en, el, forms }) => ({
  ...EVERY_FLAVOUR,
  slug: `delta-vitaline-${key}`,
  nameEn: `DELTA Vitaline Go Protein ${en}`,
  nameEl: `ΔΕΛΤΑ Vitaline Go Protein ${el}`,
  aliases: [...VITALINE, `vitaline ${en}`, `vitaline ${el}`, ...forms],
}));
