/*
 * Builds the foods of one chain's shelf from a list of rows. A row's nutrients per 100 g are
 * spread from a shelf profile, or written out where the product has values of its own. The last
 * step appends the chain's spellings to each row's aliases and hands a new row to supermarketFood,
 * so ROWS itself stays as written. The foods come out with external ids such as 'sm:skl-226682',
 * and with the tags 'greek' and 'supermarket' before the row's own. The alias lists stand above
 * the rows because the rows read them while the module loads.
 */
import type { Food } from '../../food';
import { BUTTER, COOKIE, DELI, JUICE, SUGAR_FREE_JUICE } from './profiles';
import { type SupermarketRow, supermarketFood } from './row';

/**
 * Added to every row behind its own aliases, while seed puts the two product names in front.
 * Coca-Cola Light therefore has seven aliases: two names, its single form, then these four. A row
 * without aliases gets the names and these. A test spells out this order, so a spelling added here
 * has to be added there too.
 */
const CHAIN = ['sklavenitis', 'σκλαβενίτης', 'σκλαβενιτης', 'sklaveniti'];
/**
 * Goes to a product whose main brand is another one: the Yfantis turkey with Nounou gouda. The
 * Greek forms differ just in where the accent falls, and each is written out because seed
 * lowercases aliases but leaves accents alone.
 */
const NOUNOU = ['nounou', 'nonou', 'noynoy', 'νουνου', 'νόυνου', 'νουνού', 'νούνού'];
/**
 * Used by the regular Coca-Cola row alone, as the Light one brings its own form. The spellings
 * with a space and with a hyphen are both needed, since seed keeps punctuation as it is.
 */
const COLA = ['coca cola', 'coca-cola', 'κόκα κόλα', 'κόλα'];

// A slug is the chain's product code, or the Greek title in Latin letters cut to 40 characters.
const ROWS: readonly SupermarketRow[] = [
  { slug: 'skl-buenas-parizaki-horis-glouteni-600gr', nameEn: 'Buenas Parizaki Gluten Free 600g', nameEl: 'Buenas Παριζάκι Χωρίς Γλουτένη 600g', ...DELI, grams: 40, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-240944', nameEn: 'Buenas Ham Leg Sliced 300g', nameEl: 'Buenas Ζαμπόν Μπούτι σε Φέτες 300g', ...DELI, grams: 300, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-marata-loukanika-mosharisia-360gr', nameEn: 'Marata Beef Sausages 360g', nameEl: 'Μαράτα Λουκάνικα Μοσχαρίσια 360g', kcal: 230, p: 14, c: 3, f: 18, satFat: 7.5, sodium: 850, grams: 360, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-moutevelis-loukanika-kozakika-300gr', nameEn: 'Moutevelis Kozakika Sausages 300g', nameEl: 'Μουτεβέλης Λουκάνικα Κοζάκικα 300g', ...DELI, grams: 300, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-pritsas-loukanika-me-praso-400gr', nameEn: 'Pritsas Sausages with Leek 400g', nameEl: 'Πρίτσας Λουκάνικα με Πράσο 400g', ...DELI, grams: 400, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-1298644', nameEn: 'Miran Soutzouki', nameEl: 'Μιράν Σουτζούκι', ...DELI, grams: 40, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-thrakis-geuseis-pik-nik-vrasto-160gr', nameEn: 'Thrakis Gefseis Boiled Picnic Ham 160g', nameEl: 'Θράκης Γεύσεις Πικ Νικ Βραστό 160g', ...DELI, grams: 160, tags: ['deli', 'sklavenitis'] },
  { slug: 'skl-ufadis-galopoula-kapnisti-gouda-noun', nameEn: 'Yfantis Smoked Turkey & Nounou Gouda 280g', nameEl: 'Υφαντής Γαλοπούλα Καπνιστή & Gouda Nounou 280g', ...DELI, grams: 280, tags: ['deli', 'sklavenitis'], aliases: NOUNOU },
  { slug: 'skl-7up-anapsuktiko-15lt', nameEn: '7Up Soft Drink 1.5lt', nameEl: '7Up Αναψυκτικό 1,5lt', ...JUICE, grams: 250, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-1699437', nameEn: 'Baron Energy Drink 500ml', nameEl: 'Baron Ενεργειακό Ποτό 500ml', ...JUICE, grams: 250, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-226682', nameEn: 'Coca-Cola Light 330ml', nameEl: 'Coca-Cola Light 330ml', ...SUGAR_FREE_JUICE, grams: 330, tags: ['juice', 'sklavenitis'], aliases: ['κόκα κόλα λάιτ'] },
  { slug: 'skl-coca-cola-original-taste-8x330ml-ta-', nameEn: 'Coca-Cola Original Taste 8x330ml', nameEl: 'Coca-Cola Original Taste 8x330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'], aliases: COLA },
  { slug: 'skl-gerani-gazoza-330ml', nameEn: 'Gerani Gazoza 330ml', nameEl: 'Γεράνι Γκαζόζα 330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-ivi-soda-me-lemoni-6x330ml', nameEn: 'Ivi Soda with Lemon 6x330ml', nameEl: 'Ήβη Σόδα με Λεμόνι 6x330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-schweppes-tonik-330ml', nameEn: 'Schweppes Tonic 330ml', nameEl: 'Schweppes Τόνικ 330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-sprite-330ml', nameEn: 'Sprite 330ml', nameEl: 'Sprite 330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-sprite-500ml', nameEn: 'Sprite 500ml', nameEl: 'Sprite 500ml', ...JUICE, grams: 250, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-tuborg-soda-330ml', nameEn: 'Tuborg Soda 330ml', nameEl: 'Tuborg Σόδα 330ml', kcal: 0, p: 0, c: 0, f: 0, grams: 330, tags: ['water', 'sklavenitis'] },
  { slug: 'skl-tuborg-tonik-330ml', nameEn: 'Tuborg Tonic 330ml', nameEl: 'Tuborg Τόνικ 330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-vikos-lemonada-6h330ml', nameEn: 'Vikos Lemonade 6x330ml', nameEl: 'Βίκος Λεμονάδα 6x330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-vikos-portokalada-6h330ml', nameEn: 'Vikos Orangeade 6x330ml', nameEl: 'Βίκος Πορτοκαλάδα 6x330ml', ...JUICE, grams: 330, tags: ['juice', 'sklavenitis'] },
  { slug: 'skl-230762', nameEn: 'Adoro Butter 250g', nameEl: 'Adoro Βούτυρο 250g', kcal: 748, p: 0.7, c: 0.5, f: 82.5, satFat: 52, sodium: 80, grams: 250, tags: ['butter', 'sklavenitis'] },
  { slug: 'skl-fast-soft-margarini-220gr', nameEn: 'Fast Soft Margarine 220g', nameEl: 'Φαστ Soft Μαργαρίνη 220g', ...BUTTER, grams: 220, tags: ['butter', 'sklavenitis'] },
  { slug: 'skl-lurpak-vouturo-analato-125gr', nameEn: 'Lurpak Unsalted Butter 125g', nameEl: 'Lurpak Βούτυρο Ανάλατο 125g', ...BUTTER, grams: 125, tags: ['butter', 'sklavenitis'] },
  { slug: 'skl-papadopoulou-gemista-biskota-me-geys', nameEn: 'Papadopoulou Gemista Biscuits', nameEl: 'Παπαδοπούλου Γεμιστά Μπισκότα', ...COOKIE, grams: 25, tags: ['cookie', 'sklavenitis'] },
];

/** The few known products of Sklavenitis. A pack under 500 g is its own first serving. */
export const SUPERMARKET_SKL: readonly Food[] = ROWS.map((row) => supermarketFood({ ...row, aliases: [...(row.aliases ?? []), ...CHAIN] }));
