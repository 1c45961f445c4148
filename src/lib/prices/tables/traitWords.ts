import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';

/**
 * A test of folded text for any of the words, in which `<` marks the start of a word and `>` its end. Only blanks part
 * folded words, so this needs none of the letter classes that make a long pattern slow to compile.
 */
function anyOf(...lines: string[]): RegExp {
  return new RegExp(lines.join(' ').replaceAll(' ', '|').replaceAll('<', '(?:^| )').replaceAll('>', '(?: |$)'));
}

export const ORGANIC = anyOf('<βιολογικ <organic <bio>');

export const SAYS_VEGAN = anyOf('<vegan> <βιγκαν> plant\\sbased');

export const PLANT_KINDS: readonly PictureKind[] = ['fruit', 'vegetables', 'salad-leaf', 'legumes', 'plant-drink', 'olive-oil', 'nuts', 'rice'];

/** Found inside other words too: better to leave a vegan product unmarked than to mark one that is not. */
export const ANIMAL = anyOf('τυρ γαλα βουτυρ μελι> αυγ κρεμα γιαουρτ κρεα ψαρ τονοσ?> ζαμπον μπεικον κοτοπουλ γαριδ', 'cheese milk butter honey egg cream yogh?urt meat fish tuna ham> bacon chicken shrimp');

export const LOOSE_PRODUCE = anyOf(
  '<μπαναν <ντοματ <τοματ <πατατ(?!ακ) <αγγουρ <κρεμμυδ <σκορδ <μαρουλ <καροτ <πιπερι(?:α|εσ) <φραουλ <σταφυλ <καρπουζ',
  '<πεπον <αχλαδ <κολοκυθ <μελιτζαν <ροδακιν <βερικοκ <κερασ <μανταριν <ακτινιδ <αβοκαντο <λαχανο <μπροκολ <σπανακ',
  '<μηλ[οα]> <πορτοκαλια?> <λεμονια?>',
  '<banana <tomato <potato <apple <orange <lemon <cucumber <onion <lettuce <carrot <pepper <strawberr <grape <melon',
  '<pear <courgette <zucchini <aubergine <peach <cherr <avocado <broccoli',
);
