/*
 * Holds the breakfast ideas as plain data, with each dish's names and steps in both Greek and
 * English. An ingredient is named by its key in the ingredient table, whose nutrients are per 100
 * g, so a dish's energy and macros follow from the grams written here and are not stored beside
 * them. Seasonings come from the shared pinches instead, as they carry no amount. The list is
 * built once when the module loads and is typed readonly, so code that needs another order or a
 * subset has to make its own array.
 */
import type { Recipe } from '../recipe';
import { PINCHES } from './pinches';

/**
 * Grams are of the food as bought, so the porridge's 50 g of oats are weighed dry: 189.5 kcal of
 * oats, 94 of milk, 89 of banana and 65.4 of walnuts make about 438 kcal. `portionG` is the weight
 * on the plate and is set by hand. It equals the sum of the ingredients where nothing is cooked in
 * a pan, as in 200 + 100 + 20 + 10 = 330 for the yogurt, but is 350 rather than 360 for the
 * porridge. Change an amount and `portionG` must be checked too. `minutes` leaves out the night in
 * the fridge, and both languages need the same steps in the same order.
 */
export const BREAKFASTS: readonly Recipe[] = [
  {
    id: 'oats-banana-walnuts',
    category: 'breakfast',
    name: { el: 'Βρώμη με μπανάνα και καρύδια', en: 'Porridge with banana and walnuts' },
    minutes: 7,
    serves: 1,
    portionG: 350,
    ingredients: [
      ['oats', 50],
      ['milk', 200],
      ['banana', 100],
      ['walnuts', 10],
    ],
    pinch: PINCHES.cinnamon,
    steps: {
      el: ['Σιγόβρασε τη βρώμη με το γάλα σε μέτρια φωτιά για 5 λεπτά, ανακατεύοντας.', 'Κόψε την μπανάνα σε ροδέλες και ρίξε τη μισή στη βρώμη.', 'Βάλε από πάνω την υπόλοιπη μπανάνα, τα καρύδια και κανέλα.'],
      en: ['Simmer the oats in the milk over medium heat for 5 minutes, stirring.', 'Slice the banana and stir in half of it.', 'Top with the rest of the banana, the walnuts and cinnamon.'],
    },
  },
  {
    id: 'yogurt-strawberries-oats',
    category: 'breakfast',
    name: { el: 'Γιαούρτι με φράουλες και βρώμη', en: 'Yogurt with strawberries and oats' },
    minutes: 5,
    serves: 1,
    portionG: 330,
    ingredients: [
      ['yogurt', 200],
      ['strawberries', 100],
      ['oats', 20],
      ['honey', 10],
    ],
    steps: {
      el: ['Πλύνε τις φράουλες, καθάρισέ τες και κόψε τες στα τέσσερα.', 'Ανακάτεψε τη βρώμη με το γιαούρτι και βάλε από πάνω τις φράουλες και το μέλι.'],
      en: ['Wash, hull and quarter the strawberries.', 'Stir the oats into the yogurt, then top with the strawberries and the honey.'],
    },
  },
  {
    id: 'eggs-on-toast',
    category: 'breakfast',
    name: { el: 'Αυγά σε φρυγανισμένο ψωμί με ντομάτα', en: 'Eggs on toast with tomato' },
    minutes: 8,
    serves: 1,
    portionG: 270,
    ingredients: [
      ['egg', 110],
      ['wholeBread', 60],
      ['tomato', 100],
      ['oliveOil', 5],
    ],
    pinch: PINCHES.saltPepperOregano,
    steps: {
      el: ['Φρυγάνισε το ψωμί και κόψε την ντομάτα σε φέτες.', 'Τηγάνισε τα αυγά στο λάδι, σε μέτρια φωτιά, για 3 με 4 λεπτά, να πήξει το ασπράδι.', 'Βάλε την ντομάτα και τα αυγά πάνω στο ψωμί. Ρίξε αλάτι, πιπέρι και ρίγανη.'],
      en: ['Toast the bread and slice the tomato.', 'Fry the eggs in the oil over medium heat for 3 to 4 minutes, until the whites set.', 'Lay the tomato and the eggs on the toast. Season with salt, pepper and oregano.'],
    },
  },
  {
    id: 'toast-anthotyro-honey',
    category: 'breakfast',
    name: { el: 'Ψωμί με ανθότυρο και μέλι', en: 'Toast with anthotyro and honey' },
    minutes: 5,
    serves: 1,
    portionG: 140,
    ingredients: [
      ['anthotyro', 60],
      ['wholeBread', 60],
      ['honey', 10],
      ['walnuts', 10],
    ],
    steps: {
      el: ['Φρυγάνισε το ψωμί και άλειψέ το με το ανθότυρο.', 'Περίχυσε με το μέλι και θρυμμάτισε από πάνω τα καρύδια.'],
      en: ['Toast the bread and spread the anthotyro on it.', 'Drizzle with the honey and crumble the walnuts on top.'],
    },
  },
  {
    id: 'tahini-honey-banana',
    category: 'breakfast',
    name: { el: 'Ψωμί με ταχίνι, μέλι και μπανάνα', en: 'Bread with tahini, honey and banana' },
    minutes: 5,
    serves: 1,
    portionG: 165,
    ingredients: [
      ['tahini', 15],
      ['wholeBread', 60],
      ['banana', 80],
      ['honey', 10],
    ],
    steps: {
      el: ['Ανακάτεψε το ταχίνι με το μέλι μέχρι να γίνουν κρέμα.', 'Φρυγάνισε το ψωμί, άλειψέ το με το μείγμα και βάλε από πάνω την μπανάνα σε ροδέλες.'],
      en: ['Stir the tahini and the honey together until smooth.', 'Toast the bread, spread the mixture on it and top with the sliced banana.'],
    },
  },
  {
    id: 'overnight-oats-apple',
    category: 'breakfast',
    name: { el: 'Βρώμη ψυγείου με μήλο', en: 'Overnight oats with apple' },
    minutes: 5,
    serves: 1,
    portionG: 400,
    ingredients: [
      ['oats', 40],
      ['yogurt', 150],
      ['milk', 80],
      ['apple', 120],
      ['almonds', 10],
    ],
    pinch: PINCHES.cinnamon,
    steps: {
      el: ['Ανακάτεψε σε ένα βάζο τη βρώμη, το γιαούρτι, το γάλα και λίγη κανέλα.', 'Κλείσε το βάζο και άφησέ το στο ψυγείο όλη τη νύχτα.', 'Το πρωί τρίψε μέσα το μήλο και βάλε από πάνω τα αμύγδαλα ψιλοκομμένα.'],
      en: ['Stir the oats, the yogurt, the milk and a little cinnamon together in a jar.', 'Close the jar and leave it in the fridge overnight.', 'In the morning, grate in the apple and top with the chopped almonds.'],
    },
  },
];
