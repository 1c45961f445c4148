/*
 * Holds two fixed vision answers for the grounding benchmark, one of served dishes and one of
 * packaged foods. They differ in the clues that an item carries, so that matching is timed on more
 * than one kind of input.
 */
import { anAnswer, aVisionItem } from '@/lib/analysis/testing/answers';

/**
 * Dishes without a brand or barcode. Their catalog queries mix English, Greek and Greek in Latin
 * letters, and the last two items have none, which leaves only their names to match by.
 */
const TABLE = [
  aVisionItem('Greek salad with feta', { nameEl: 'Χωριάτικη σαλάτα με φέτα', catalogQueries: ['horiatiki', 'greek salad'] }),
  aVisionItem('Chicken souvlaki', { nameEl: 'Σουβλάκι κοτόπουλο', catalogQueries: ['chicken skewer', 'καλαμάκι κοτόπουλο'] }),
  aVisionItem('Tzatziki', { nameEl: 'Τζατζίκι', catalogQueries: ['yogurt garlic dip'] }),
  aVisionItem('Fried potatoes', { nameEl: 'Πατάτες τηγανητές', catalogQueries: ['french fries'] }),
  aVisionItem('Village bread', { nameEl: 'Χωριάτικο ψωμί', catalogQueries: ['white bread'] }),
  aVisionItem('Kalamata olives', { nameEl: 'Ελιές Καλαμών', catalogQueries: ['black olives'] }),
  aVisionItem('Red wine', { nameEl: 'Κόκκινο κρασί', estimatedGrams: 160, amountSeen: 'measured' }),
  aVisionItem('Coffee with milk and sugar', { nameEl: 'Καφές με γάλα και ζάχαρη', estimatedGrams: 200 }),
];

/**
 * Some items carry a brand, one a barcode, and others only names and a query, so the clues vary
 * within one answer.
 */
const PACKS = [
  aVisionItem('Total strained yogurt 2%', { nameEl: 'Total στραγγιστό γιαούρτι 2%', brand: 'Fage', offQueries: ['fage total 2%'] }),
  aVisionItem('Light milk 1.5%', { nameEl: 'Γάλα ελαφρύ 1,5%', brand: 'Delta', offQueries: ['delta milk light'] }),
  aVisionItem('Wholegrain rusks', { nameEl: 'Φρυγανιές ολικής άλεσης', brand: 'Papadopoulos' }),
  aVisionItem('Smoked turkey', { nameEl: 'Γαλοπούλα καπνιστή', catalogQueries: ['sliced turkey'] }),
  aVisionItem('Feta', { nameEl: 'Φέτα', brand: 'Dodoni', barcode: '5201054016305' }),
  aVisionItem('Orange juice', { nameEl: 'Χυμός πορτοκάλι', offQueries: ['orange juice 330ml'] }),
  aVisionItem('Hazelnut chocolate wafer', { nameEl: 'Γκοφρέτα σοκολάτα φουντούκι', catalogQueries: ['wafer'] }),
  aVisionItem('Oregano crisps', { nameEl: 'Πατατάκια ρίγανη', catalogQueries: ['potato chips'] }),
];

/**
 * The keys are printed as part of the report's labels. They state the number of items, so they
 * must change along with the lists.
 */
export const ANSWERS = {
  'a table of eight dishes': anAnswer(TABLE, { dishNameEn: 'Taverna table', dishNameEl: 'Τραπέζι ταβέρνας', servingContext: 'meze_table' }),
  'eight packs': anAnswer(PACKS, { dishNameEn: 'Breakfast with yogurt', dishNameEl: 'Πρωινό με γιαούρτι', servingContext: 'packaged' }),
};
