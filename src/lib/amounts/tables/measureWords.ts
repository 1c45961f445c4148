import { wordTest } from '@/lib/catalog/wordTest';

export const VOLUME_IN_NAME = /\d\s*(?:(?:ml|cl|lt|l)(?!\p{L})|λ[ίι]τρ)/iu;
export const WEIGHT_IN_NAME = /\d\s*(?:(?:g|gr|grams?|kgr?|γρ)(?!\p{L})|γραμ|κιλ)/iu;

/** What a drink or a broth is made from. Granules are "κόκκοι", but "κόκκινο" is red. */
export const POWDER_WORDS = wordTest('powder|σκ[όο]νη|κ[ύυ]β|cube|bouillon|κ[όο]κκ(?!ιν)|<beans>|αλεσμ|<ground>|κ[άα]ψουλ|capsule|<pods?>|στιγμια[ίι]|instant|φακελ[άα]κ|tea ?bag');
export const DRINK_WORDS = wordTest('ρ[όο]φημα|<drink|beverage|hot chocolate|ζεστ[ήη] σοκολ[άα]τα|smoothie|σμ(ο[ύυ]?|ύ)θι|milkshake');
export const FRUIT_DRINK_WORDS = wordTest('φρουτοπ[όο]τ|ν[έε]κταρ(?![ίι]ν)|nectar(?!in)|fruit drink');
/** Not "boiled", nor "αχλάδι" (pear). */
export const OIL_WORDS = wordTest('<oil|<λ[άα]δι|ελαι[όο]λαδο');

/** Solid, whatever liquid the name also speaks of. */
export const SOLID_WORDS = wordTest(
  [
    'chocolate|σοκολ[άα]τ|biscuit|μπισκ[όο]τ|cookie|cereal|δημητριακ|chips|πατατ[άα]κ|candy|καραμ[έε]λ|γκοφρ[έε]τ|wafer|bar>|μπ[άα]ρα',
    'dessert|επιδ[όο]ρπ|πουτ[ίι]γκ|pudding|ice cream|παγωτ[όο]|cheese|τυρ[ίι]|yogh?urt|γιαο[ύυ]ρτ|butter|βο[ύυ]τυρ|κρ[έε]μα|<cream>',
    '[σμ]ε (ελαι[όο]λαδο|λ[άα]δι)|<σε νερ[όο]|<(in|with) (olive )?oil|<in water',
  ].join('|'),
);

// Not "watermelon", "platter", "rucola" or "μεγάλα" (large), which only sound liquid.
export const LIQUID_WORDS = wordTest(
  [
    'juice|χυμ[όο]|water(?!melon)|νερ[όο]|soda|αναψυκτ|<(?!ruc?cola)\\p{L}*cola|lemonade|λεμον[άα]δα|orangeade|πορτοκαλ[άα]δα',
    '<milk>|<(?!μεγ)\\p{L}*γ[άα]λα>|κεφ[ίι]ρ|kefir|ayran|αρι[άα]νι',
    'coffee|καφ[έε]|espresso|εσπρ[έε]σο|cappuccino|καπουτσ[ίι]νο|latte(?!r)|freddo|φρ[έε]ντο|frapp|φραπ[έε]|<tea>|τσ[άα]ι',
    '<beer|μπ[ύυ]ρα|wine|κρασ[ίι]|ο[ίι]νος|ο[ύυ]ζο|τσ[ίι]πουρο|ρετσ[ίι]να|whisk|ουισκ|vodka|β[όο]τκα|liqueur|λικ[έε]ρ',
    'broth|<stock>|ζωμ[όο]|<oil>|<λ[άα]δι|ελαι[όο]λαδο|vinegar|ξ[ύυ]δι|syrup|σιρ[όο]π',
  ].join('|'),
);
