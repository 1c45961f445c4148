// Tested on texts without accents. A word counts also inside a longer one, so that a stem finds all its endings.

export const BRAND_WORDS =
  /vitaline|fage|φαγε|olympos|ολυμπ|delta|δελτα|kri\s*kri|κρικρι|mevgal|μεβγαλ|dodoni|δωδων|dirollo|ντιρολο|philadelphia|φιλαδελφ|rodopi|ροδοπ|papadopoulos|παπαδοπουλ|minerva|μινερβ|oikos|total|alpro|danone|nestle|agno|αγνο/;

export const MIX_IN_WORDS = /banana|μπαναν|almond|αμυγδαλ|honey|μελι|walnut|καρυδ|oat|βρωμ|granola|chia|cereal|δημητριακ|strawberry|φραουλ|cocoa|κακαο|hazelnut|φουντουκ/;

export const BASE_WORDS = /yogurt|γιαουρτ|στραγγιστ|giaourti|milk|γαλα|dessert|επιδορπ|protein|πρωτε|cup|κυπελ/;

/** Toppings that a lone product is often named after, in place of its own name. */
export const NAMING_TOPPINGS = /banana|almond|μπαναν|αμυγδαλ/;

export const YOGURT_WORDS = /yogurt|γιαουρτ|στραγγιστ|vitaline|fage|olympos/;

export const YOGURT_QUERY_WORDS = /yogurt|γιαουρτ|στραγγιστ|vitaline|fage|protein/;

export const GARNISH_WORDS = /banana|almond|honey|walnut|granola|oat|chia/;

export const MEAT_WORDS = /\b(?:mince|minced|meat|beef|veal|pork|lamb|chicken|turkey|sausage|bacon|ham)\b|κιμα|κρεα|μοσχαρ|χοιριν|αρνι|κοτοπουλ|γαλοπουλ|λουκανικ|μπεικον|ζαμπον/;

export const MEAT_KINDS = [
  { meat: 'ham', words: /\bham\b|ζαμπον/ },
  { meat: 'turkey', words: /\bturkey\b|γαλοπουλ/ },
  { meat: 'chicken', words: /\bchicken\b|κοτοπουλ/ },
  { meat: 'pork', words: /\bpork\b|χοιριν/ },
  { meat: 'beef', words: /\b(?:beef|veal)\b|μοσχαρ/ },
  { meat: 'lamb', words: /\blamb\b|(?:^|\P{L})αρνι/u },
];

// The two sets hold whole words.

export const SHORT_STOP_WORDS: ReadonlySet<string> = new Set('me se to ta of in on at or la el de en my no is it με σε το τα οι τη απ gr γρ ml lt kg κγ oz'.split(' '));

/** Words that don't tell one product from another. */
export const GENERIC_WORDS: ReadonlySet<string> = new Set(
  [
    'yogurt yoghurt γιαουρτι γιαουρτιου strained στραγγιστο protein πρωτεινη πρωτεινης υψηλης high dessert επιδορπιο',
    'drink ροφημα cup κυπελλο pack bar μπαρα flavour flavor γευση plain spread επαλειψη επαλειψης praline πραλινα',
    'juice χυμος soft soda αναψυκτικο snack σνακ with and the και του της των για from made fresh φρεσκο',
  ].flatMap((line) => line.split(' ')),
);
