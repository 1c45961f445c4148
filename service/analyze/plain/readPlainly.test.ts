/*
 * Feeds English and Greek descriptions to readPlainly and pins the foods, grams, titles and
 * confidence that come out. The tables are split by outcome: understood, amount of a single food,
 * read but in need of a check, and null. Where foods are compared, the answer goes through
 * groundVision first, so the expected names are those of catalog foods; the gram table reads the
 * answer itself. The tests share one catalog list, loaded with the module and left unchanged.
 */
import { expect, test } from 'vitest';
import { groundVision } from '@/lib/analysis/grounding/groundVision';
import { SURE_FROM } from '@/lib/analysis/status';
import { catalogFoodsSlices } from '@/lib/catalog/prepare/rawFoods';
import { runNow } from '@/lib/catalog/slices';
import { itemsFromAnalysis } from '@/lib/diary/items/buildItems';
import { dishNamesWith } from '@/lib/diary/items/title';
import { readPlainly } from './readPlainly';
import { EVERYDAY_FOODS } from './tables/words';

const foods = runNow(catalogFoodsSlices());

/** The catalog foods that the app makes of the answer. */
function logged(description: string): string[] {
  // A null answer becomes an empty list, so a row that is not read fails by showing the foods it
  // lacks. A foodId that the catalog does not hold prints as "undefined" before its grams, which
  // fails the row too.
  const answer = readPlainly(description);
  const items = answer ? groundVision(answer, foods).items : [];
  return items.map(
    ({ foodId, estimatedGrams }) => `${foods.find(({ id }) => id === foodId)?.nameEn} ${estimatedGrams}`,
  );
}

// Foods are compared in order. In "rice 200 g 2 eggs" the weight closes the rice, so the 2 opens
// the next phrase and counts eggs. In "μακαρόνια με κιμά, 300 γρ" the part after the comma has no
// words, so its amount goes to the phrase before as a trailing one, and may then weigh the whole
// dish.
test.each([
  ['2 eggs and 50 g feta', ['Egg, boiled 110', 'Feta 50']],
  ['2 eggs 1 banana 30g almonds', ['Egg, boiled 110', 'Banana, raw 120', 'Almonds, raw 30']],
  ['rice 150g chicken 100g', ['White rice, cooked 150', 'Chicken breast, grilled 100']],
  ['mousakas kai xoriatiki', ['Moussaka 350', 'Horiatiki (village salad) 450']],
  ['dyo auga k mia feta pswmi', ['Egg, boiled 110', 'Village bread 30']],
  ['2 coffees with milk and sugar', ['Filter coffee 400', 'Whole milk 60', 'Sugar 10']],
  ['φραπέ μέτριο', ['Plain frappe 250', 'Sugar 5']],
  ['καφές χωρίς γάλα και ζάχαρη', ['Filter coffee 200']],
  ['tea without sugar and an apple', ['Tea 200', 'Apple 150']],
  ['Έφαγα δύο σουβλάκια με τζατζίκι', ['Pork souvlaki 200', 'Tzatziki 80']],
  ['For breakfast I had 2 scrambled eggs', ['Scrambled eggs 100']],
  ['μακαρόνια με κιμά 300γρ', ['Spaghetti with meat sauce 300']],
  ['μια μικρή ομελέτα με ζαμπόν και τυρί', ['Ham and cheese omelette 135']],
  ['yogurt with honey 20 g', ['Plain yogurt 200', 'Honey 20']],
  ['2 τοστ με γαλοπούλα και τυρί', ['Toast bread 112', 'Sliced turkey 60', 'Sliced cheese 80']],
  ['ομελέτα με 3 αυγά', ['Omelette 150']],
  ['a 2 egg omelette', ['Omelette 100']],
  ['thganhtes patates kai 2 mandarinia', ['French fries 150', 'Mandarin 200']],
  ['pasta carbonara', ['Carbonara 350']],
  ['αρακάς', ['Pea stew 350']],
  ['a slice of toast', ['Toast bread 30']],
  ['2 φέτες τοστ', ['Toast bread 56']],
  ['2 slices of toast with ham and cheese', ['Toast bread 56', 'Cooked ham 30', 'Sliced cheese 40']],
  ['pizza and cheddar cheese', ['Pizza 220', 'Cheddar 30']],
  ['μια κόκα κόλα', ['Cola 330']],
  ['γάλα 3,5%', ['Whole milk 250']],
  ['γιαούρτι δύο τοις εκατό', ['Strained yogurt 2% 200']],
  ['rice 200 g 2 eggs', ['White rice, cooked 200', 'Egg, boiled 110']],
  ['μερίδα γύρο', ['Pork gyros 200']],
  ['Olympos light milk 1.5%', ['Olympos light milk 1.5% 250']],
  ['μια φέτα τυρί, ψωμί μια φέτα', ['Sliced cheese 30', 'Village bread 30']],
  ['δύο τσίπουρα και δύο τσιπούρες', ['Tsipouro 100', 'Grilled sea bream 500']],
  ['2 λεμοναδες και μια τομάτα', ['Lemonade 660', 'Tomato, raw 120']],
  ['coffee with a little milk', ['Filter coffee 200', 'Whole milk 15']],
  ['καφές με δύο κουταλιές ζάχαρη', ['Filter coffee 200', 'Sugar 10']],
  ['μακαρόνια με κιμά, 300 γρ', ['Spaghetti with meat sauce 300']],
  ['spaghetti with meat sauce 300 g', ['Spaghetti with meat sauce 300']],
  ['δύο καλαμάκια κοτόπουλο με πίτα', ['Chicken souvlaki 200', 'Pita bread 70']],
  ["πίτα με σουβλάκι απ' όλα", ['Souvlaki pita 280']],
  ['2 spoons of sugar in my tea', ['Tea 200', 'Sugar 10']],
  ['σουβλάκι 3 μπύρα 2', ['Pork souvlaki 300', 'Beer 660']],
  ['a coffee, sorry, with milk', ['Filter coffee 200', 'Whole milk 30']],
  ['ψαρόσουπα', ['Kakavia (fish soup) 400']],
  ['salad with tuna 120 g', ['Mixed vegetable salad 150', 'Tuna in oil, drained 120']],
])('"%s" is understood', (description, items) => {
  expect(logged(description)).toEqual(items);
  // Right foods are not enough here: a single guessed mention or a phrase left out lowers the
  // whole answer from 0.7 to 0.3.
  expect(readPlainly(description)?.overallConfidence).toBeGreaterThan(SURE_FROM);
});

// "Two hundred and fifty" is joined in two steps: 2 and 100 make 200, then "and" lets 50 bring it
// to 250. "One fifty" and "two fifty" are not joined there, and must still end differently: 150 g
// of rice, but two bars of 50 g. Place matters as well: "40 ελιές" are forty olives of 4 g, 160 g,
// while "ελιές 40" is 40 g.
test.each([
  ['50γρ. φέτα', 50],
  ['φέτα 50 γρ', 50],
  ['feta, 50 g', 50],
  ['μια φέτα ψωμί', 30],
  ['0,2 kg rice', 200],
  ['rice 120', 120],
  ['30 almonds', 36],
  ['40 ελιές', 160],
  ['ελιές 40', 40],
  ['walnuts: 30', 30],
  ['150 κεράσια', 150],
  ['1,5 μερίδα παστίτσιο', 525],
  ['half a banana', 60],
  ['one and a half bananas', 180],
  ['1½ bananas', 180],
  ['a small banana', 90],
  ['1/2 avocado', 75],
  ['δύο γεμιστά', 400],
  ['a banana and a half', 180],
  ['two hundred and fifty grams of pasta', 250],
  ['one fifty grams of rice', 150],
  ['two fifty gram protein bars', 100],
  ['εκατόν είκοσι πέντε γραμμάρια ρύζι', 125],
  ['εε λοιπόν σταφύλια γύρω στα 100 γραμμάρια', 100],
  ['honestly 200 g chicken', 200],
  ['10 ελιές', 40],
  ['ένα κουταλάκι του γλυκού μέλι', 5],
  ['2 κ.σ. μέλι', 30],
  ['a glass of milk', 250],
  ['2 glasses of wine', 300],
  ['three 500 ml beers', 1500],
  ['three quarters of a litre of milk', 750],
  ['εξακόσια πενήντα γραμμάρια καρπούζι', 650],
  ['1.500 γρ καρπούζι', 1500],
  ['χίλια ml νερό', 1000],
  ['ένα καραφάκι τσίπουρο', 200],
  ['μια ντουζίνα αυγά', 660],
  ['half a dozen eggs', 330],
  ['ένα κουτάλι ταχίνι', 15],
  ['4 γιουβαρλάκια', 320],
  ['large glass of milk', 325],
  ['50 pistachios', 35],
  ['3 squares of dark chocolate', 24],
  ['2 eggs, no wait, 3 eggs', 165],
  ['sorry, 200 g rice, I mean 150 g', 150],
  ['δύο μπύρες όχι λάθος τρεις', 990],
])('"%s" is %d g', (description, grams) => {
  // The array must match in length, so a second food fails the row even if the first has the right
  // grams. Neither the food's name nor the confidence is checked.
  expect(readPlainly(description)?.items).toMatchObject([{ estimatedGrams: grams }]);
});

// Many of these foods and grams are plausible, but something was skipped or guessed. "Milk 200ml
// banana" has an amount that could belong to either neighbour, so the milk is marked as a guess.
// For "an apple, no, a pear" an empty phrase is put in front of the pear, because it is another
// food than the one taken back.
test.each([
  ['quince stew and feta', ['Feta 70']],
  ['ντομάτα αγγούρι φέτα 50 γρ', ['Tomato, raw 120', 'Cucumber 100', 'Feta 50']],
  ['milk 200ml banana', ['Whole milk 200', 'Banana, raw 120']],
  ['quince stew 200 g, feta', ['Feta 70']],
  ['spicy chicken', ['Chicken breast, grilled 150']],
  ['χωριάτικη χωρίς φέτα', ['Horiatiki (village salad) 450']],
  ['πίτα γύρο με τζατζίκι', ['Gyros pita 300', 'Tzatziki 80']],
  ['a Fage 2% cup', ['FAGE Total 2% 150']],
  ['half a pizza', ['Pizza 110']],
  ['μια πίτσα', ['Pizza 220']],
  ['αρακάς βραστός', ['Pea stew 350']],
  ['1/0 feta', ['Feta 70']],
  ['an apple, no, a pear', ['Pear 150']],
  ['2 αυγά, μάλλον βραστά', ['Egg, boiled 110']],
  ['ένα μήλο ή ένα αχλάδι', ['Apple 150', 'Pear 150']],
  ['αυγά με πατάτες', ['Egg, boiled 50', 'French fries 150']],
  ['beers', ['Beer 330']],
  ['35 γαρίδες', ['Prawns 35']],
  ['γιουβέτσι με κριθαράκι', ['Youvetsi (beef with orzo) 400', 'Orzo 200']],
  ['δύο μπυρίτσες', ['Beer 660']],
  ['greek yogurt honey', ['Strained yogurt 10% 200', 'Honey 20']],
  ['900 kg feta', ['Feta 70']],
  ['50-60 γρ φέτα', ['Feta 60']],
  ['φασολάκια με πατάτες', ['Green bean stew 350', 'French fries 150']],
  ['γεμιστά με πατάτες', ['Gemista 400', 'French fries 150']],
  ['ένα πεπόνι', ['Melon 200']],
  ['ψωμί με μαρμελάδα 80 γρ', ['Village bread 80', 'Jam 20']],
  ['coffee with milk 250 ml', ['Filter coffee 250', 'Whole milk 30']],
  ['yoghurt with honey and walnuts 250 g', ['Plain yogurt 250', 'Honey 20', 'Walnuts 30']],
  ['τοστ με μέλι', ['Toast bread 56', 'Cooked ham 30', 'Sliced cheese 40', 'Honey 20']],
])('"%s" keeps its words as the title and asks to be checked', (description, items) => {
  expect(logged(description)).toEqual(items);
  // The title equals the input only because each row is one short line: longer words would meet
  // the limit of 120 characters.
  expect(readPlainly(description)).toMatchObject({ dishNameEn: description, dishNameEl: description });
  expect(readPlainly(description)?.overallConfidence).toBeLessThan(SURE_FROM);
});

test('the title of an understood description names all its foods, and follows them', () => {
  const answer = readPlainly('toast with ham and cheese');
  // Narrows the type for groundVision, and names the reason if the description is no longer read.
  if (!answer) throw new Error('Nothing was understood');
  const analysis = groundVision(answer, foods);
  // The en-GB list format puts no comma before "and", which an American one would.
  expect(analysis.dishNameEn).toBe('Toast bread, Cooked ham and Sliced cheese');

  const items = itemsFromAnalysis('meal', analysis);
  // The last item is dropped while the old title still names all three, so both languages must be
  // built anew from the two that stay.
  expect(dishNamesWith({ ...analysis, items }, items.slice(0, 2))).toEqual({
    dishNameEn: 'Toast bread and Cooked ham',
    dishNameEl: 'Ψωμί τοστ και Ζαμπόν',
  });
});

// "Banana bread" holds two foods, yet listIn splits no pair of words unless both are plain Greek
// names, since a pair is often one dish. "2 50 g" has amounts but no food to carry them.
test.each([
  'hello world',
  'a bear and waiter',
  'κρέμασμα',
  'lemon tart',
  'banana bread',
  'went to work in my car',
  '2 50 g',
  '???',
])('"%s" is not taken for a food that is spelt or named alike', (description) => {
  // Asks readPlainly itself, as logged would turn null and an answer without foods into the same
  // empty list.
  expect(readPlainly(description)).toBeNull();
});

test('every everyday word stands for a food of the catalog', () => {
  const known = new Set(foods.map(({ externalId }) => externalId));
  // Compares the entries left over, so a failure shows which words point to no catalog food.
  expect(EVERYDAY_FOODS.filter(([externalId]) => !known.has(externalId))).toEqual([]);
});
