/*
 * Holds the desserts as plain data in the same shape as the breakfasts, though several of these
 * serve more than one. Amounts are therefore for the whole recipe, while `portionG` is for a
 * single serving, and the two meet only through `serves`. Ingredient keys lead to nutrients per
 * 100 g, and seasonings come from the shared pinches, which count for nothing. The list is built
 * once when the module loads and is typed readonly.
 */
import type { Recipe } from '../recipe';
import { PINCHES } from './pinches';

/**
 * Divide the sum of the ingredients by `serves` to get one serving's energy: the rice pudding has
 * 360 kcal of rice, 470 of milk, 232 of sugar and 57 of cornflour, so about 1119 in all and 280
 * for each of four. Weight does not divide so neatly, because water is named only in the steps.
 * The halva lists 650 g, yet ten portions of 90 g make 900, as its syrup takes 600 g of water and
 * part of that stays in. Deriving `portionG` from the ingredients would thus be wrong here. Cocoa
 * used for dusting is still an ingredient with grams, since unlike cinnamon it is meant to count.
 */
export const SWEETS: readonly Recipe[] = [
  {
    id: 'yogurt-honey-walnuts',
    category: 'sweet',
    name: { el: 'Γιαούρτι με μέλι και καρύδια', en: 'Yogurt with honey and walnuts' },
    minutes: 3,
    serves: 1,
    portionG: 230,
    ingredients: [
      ['yogurt', 200],
      ['honey', 15],
      ['walnuts', 15],
    ],
    steps: {
      el: ['Βάλε το γιαούρτι σε ένα μπολ.', 'Σπάσε από πάνω τα καρύδια και περίχυσε με το μέλι.'],
      en: ['Spoon the yogurt into a bowl.', 'Break the walnuts over it and drizzle with the honey.'],
    },
  },
  {
    id: 'rizogalo',
    category: 'sweet',
    name: { el: 'Ρυζόγαλο', en: 'Rice pudding' },
    minutes: 40,
    serves: 4,
    portionG: 280,
    ingredients: [
      ['rice', 100],
      ['milk', 1000],
      ['sugar', 60],
      ['cornflour', 15],
    ],
    pinch: PINCHES.cinnamonLemon,
    steps: {
      el: [
        'Σιγόβρασε το ρύζι σε διπλάσιο όγκο νερού για 8 λεπτά, μέχρι να το πιει.',
        'Πρόσθεσε το γάλα, τη ζάχαρη και φλούδα λεμονιού. Σιγόβρασε 25 λεπτά, ανακατεύοντας συχνά.',
        'Διάλυσε το κορν φλάουρ σε λίγο κρύο νερό, ρίξε το μέσα και ανακάτεψε για 3 λεπτά.',
        'Βγάλε τη φλούδα, μοίρασε σε μπολάκια και πασπάλισε με κανέλα.',
      ],
      en: [
        'Simmer the rice in twice its volume of water for 8 minutes, until it is absorbed.',
        'Add the milk, the sugar and lemon peel. Simmer for 25 minutes, stirring often.',
        'Mix the cornflour with a little cold water, pour it in and stir for 3 minutes.',
        'Take out the peel, pour into bowls and dust with cinnamon.',
      ],
    },
  },
  {
    id: 'baked-apples',
    category: 'sweet',
    name: { el: 'Ψητά μήλα με καρύδια', en: 'Baked apples with walnuts' },
    minutes: 35,
    serves: 2,
    portionG: 220,
    ingredients: [
      ['apple', 400],
      ['walnuts', 30],
      ['honey', 20],
      ['raisins', 20],
    ],
    pinch: PINCHES.cinnamon,
    steps: {
      el: ['Βγάλε τα κουκούτσια από τα μήλα, χωρίς να τρυπήσεις τη βάση τους.', 'Γέμισέ τα με τα καρύδια ψιλοκομμένα, τις σταφίδες, το μέλι και κανέλα.', 'Ψήσε τα σε ταψάκι με λίγο νερό στους 190 °C για 30 λεπτά.'],
      en: ['Core the apples, leaving their bases whole.', 'Fill them with the chopped walnuts, the raisins, the honey and cinnamon.', 'Bake in a dish with a little water at 190 °C for 30 minutes.'],
    },
  },
  {
    id: 'halvas-semolina',
    category: 'sweet',
    name: { el: 'Χαλβάς σιμιγδαλένιος', en: 'Semolina halva' },
    minutes: 30,
    serves: 10,
    portionG: 90,
    ingredients: [
      ['semolina', 200],
      ['oliveOil', 100],
      ['sugar', 300],
      ['almonds', 50],
    ],
    pinch: PINCHES.cinnamonClove,
    steps: {
      el: [
        'Βράσε για 3 λεπτά τη ζάχαρη με διπλάσιο βάρος νερού, τα μπαχαρικά και τη φλούδα. Σούρωσε.',
        'Καβούρδισε το σιμιγδάλι και τα αμύγδαλα στο λάδι, σε μέτρια φωτιά, για 10 λεπτά.',
        'Ρίξε αργά το σιρόπι, εκτός φωτιάς, γιατί πιτσιλάει. Ανακάτεψε σε χαμηλή φωτιά για 5 λεπτά.',
        'Πίεσε τον χαλβά σε φόρμα και άφησέ τον να κρυώσει πριν τον ξεφορμάρεις.',
      ],
      en: [
        'Boil the sugar and the spices for 3 minutes in twice the sugar’s weight of water. Strain.',
        'Stir the semolina and the almonds in the oil over medium heat for 10 minutes, until golden.',
        'Add the syrup slowly, off the heat, as it spits. Stir over low heat for 5 minutes.',
        'Press into a mould and let it cool before turning it out.',
      ],
    },
  },
  {
    id: 'chocolate-yogurt-mousse',
    category: 'sweet',
    name: { el: 'Μους σοκολάτας με γιαούρτι', en: 'Chocolate yogurt mousse' },
    minutes: 10,
    serves: 2,
    portionG: 185,
    ingredients: [
      ['yogurt', 300],
      ['darkChocolate', 50],
      ['honey', 20],
      ['cocoa', 5],
    ],
    steps: {
      el: ['Λιώσε τη σοκολάτα σε μπεν μαρί και άφησέ τη να κρυώσει για 2 λεπτά.', 'Χτύπησε το γιαούρτι, σε θερμοκρασία δωματίου, με το μέλι και ενσωμάτωσε απαλά τη σοκολάτα.', 'Μοίρασε σε ποτήρια και πασπάλισε με το κακάο.'],
      en: ['Melt the chocolate over hot water and let it cool for 2 minutes.', 'Whisk the yogurt, at room temperature, with the honey, then fold in the chocolate.', 'Spoon into glasses and dust with the cocoa.'],
    },
  },
  {
    id: 'banana-peanut-chocolate',
    category: 'sweet',
    name: { el: 'Μπανάνα με φυστικοβούτυρο και σοκολάτα', en: 'Banana with peanut butter and chocolate' },
    minutes: 3,
    serves: 1,
    portionG: 145,
    ingredients: [
      ['banana', 120],
      ['peanutButter', 15],
      ['darkChocolate', 10],
    ],
    steps: {
      el: ['Κόψε την μπανάνα κατά μήκος και άλειψέ τη με το φυστικοβούτυρο.', 'Τρίψε από πάνω τη σοκολάτα.'],
      en: ['Split the banana lengthwise and spread it with the peanut butter.', 'Grate the chocolate over it.'],
    },
  },
];
