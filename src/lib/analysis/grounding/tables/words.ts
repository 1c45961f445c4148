// Tested on texts without accents. A word counts also inside a longer one, so that a stem finds all its endings.

export const BRAND_WORDS =
  /vitaline|fage|φαγε|olympos|ολυμπ|delta|δελτα|kri\s*kri|κρικρι|mevgal|μεβγαλ|dodoni|δωδων|dirollo|ντιρολο|philadelphia|φιλαδελφ|rodopi|ροδοπ|papadopoulos|παπαδοπουλ|minerva|μινερβ|oikos|total|alpro|danone|nestle|agno|αγνο/;

export const MIX_IN_WORDS = /banana|μπαναν|almond|αμυγδαλ|honey|μελι(?!τζ)|walnut|καρυδ|\boat|βρωμ|granola|\bchia\b|cereal|δημητριακ|strawberry|φραουλ|cocoa|κακαο|hazelnut|φουντουκ/;

export const BASE_WORDS = /yogurt|γιαουρτ|στραγγιστ|giaourti|milk|γαλα|dessert|επιδορπ|protein|πρωτε|cup|κυπελ/;

// The sets hold whole words, as the search folds them.

/** Words that say nothing about which food it is. */
export const IDLE_WORDS: ReadonlySet<string> = new Set('raw fresh cooked ωμο ωμη ωμα φρεσκο φρεσκια φρεσκοσ φρεσκα'.split(' '));

/** Words that the name of one and the same product may have or lack: "FAGE Total 2%" is a cup of strained yogurt. */
export const PRODUCT_WORDS: ReadonlySet<string> = new Set(
  'yogurt yoghurt strained greek cheese dessert cup pack flavour flavor filling original pdo γιαουρτι γιαουρτιου στραγγιστο τυρι επιδορπιο κεσεδακι κυπελλο γευση γεμιση ποπ'.split(' '),
);

/** Beside a fat percentage these say nothing more. */
export const FAT_WORDS: ReadonlySet<string> = new Set('whole full fat light semi skimmed πληρεσ ελαφρυ ημιαπαχο απαχο λιπαρα'.split(' '));
