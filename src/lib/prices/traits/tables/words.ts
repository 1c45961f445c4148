import type { PictureKind } from '@/lib/catalog/kinds/pictureKind';
import { wordTest } from '@/lib/catalog/prepare/wordTest';

// All of these read folded text: lower case, no accents, "σ" for a final sigma.

function anyOf(...lines: string[]): RegExp {
  return wordTest(lines.join(' ').replaceAll(' ', '|'));
}

export const ORGANIC = anyOf('<βιολογικ <organic <bio>');

export const SAYS_VEGAN = wordTest('<vegan>|<βιγκαν>|plant based');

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
