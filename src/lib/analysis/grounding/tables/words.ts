// Tested on texts without accents. A word counts also inside a longer one, so that a stem finds all its endings.

export const BRAND_WORDS =
  /vitaline|fage|φαγε|olympos|ολυμπ|delta|δελτα|kri\s*kri|κρικρι|mevgal|μεβγαλ|dodoni|δωδων|dirollo|ντιρολο|philadelphia|φιλαδελφ|rodopi|ροδοπ|papadopoulos|παπαδοπουλ|minerva|μινερβ|oikos|total|alpro|danone|nestle|agno|αγνο/;

export const MIX_IN_WORDS = /banana|μπαναν|almond|αμυγδαλ|honey|μελι|walnut|καρυδ|oat|βρωμ|granola|chia|cereal|δημητριακ|strawberry|φραουλ|cocoa|κακαο|hazelnut|φουντουκ/;

export const BASE_WORDS = /yogurt|γιαουρτ|στραγγιστ|giaourti|milk|γαλα|dessert|επιδορπ|protein|πρωτε|cup|κυπελ/;
