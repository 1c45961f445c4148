/*
 * Settles how many grams of a food make one serving. Word rules suggest an amount for branded
 * foods, which is weighed against the listed grams; the choice is then cut to an energy cap,
 * rounded and held to a minimum. Foods that are not branded skip the rules and have the higher
 * cap.
 */
import { roundToStep } from '@/lib/values/numbers';
import type { Food } from '../food';
import { namesAndTags } from '../foodNames';
import { wordTest } from '../wordTest';

/**
 * Also the mark of a drink: in `chosenGrams`, a rule of at least this much is one for drinks.
 */
const CUP_GRAMS = 250;
const DEFAULT_GRAMS = 100;
const MIN_GRAMS = 5;
/** Up to this energy per 100 g, something that comes by the cup is a drink and not its dry leaves or grounds. */
const BREWED_MAX_KCAL = 20;
/**
 * The caps are kcal in a whole serving, not per 100 g.
 */
const BRANDED_KCAL_CAP = 400;
const DISH_KCAL_CAP = 800;

interface ServingRule {
  test: RegExp;
  grams: number;
  brewedGrams?: number;
}

function serve(grams: number, words: string): ServingRule {
  return { test: wordTest(words), grams };
}

/** What is eaten of a packaged product at once. The first match holds. */
const SERVING_RULES: readonly ServingRule[] = [
  serve(12, 'olive oil|ελαιόλαδ|<λάδι|σπορέλαι|cooking fat|μαγειρικό λίπ'),
  serve(12, 'butter|βο[ύυ]τυρ|vouturo|margarin|μαργαρίν|lipari'),
  serve(20, 'tahini|ταχ[ίι]ν|peanut butter|φυστικοβ|praline|πραλ[ίι]ν|merenda|nutella'),
  serve(20, 'honey|μέλι>|<meli>'),
  serve(20, 'jam|μαρμελάδ|marmelad|σιρόπ|syrup'),
  serve(15, 'mayo|μαγιονέζ|ketchup|κέτσαπ|mustard|μουστάρδ|dressing|σάλτσα|sauce|vinegar|ξύδι'),
  serve(30, 'halva|χαλβ'),
  serve(25, 'chocolate|σοκολ[άα]τ'),
  serve(30, 'biscuit|μπισκ[όο]τ|cookie|cracker|κράκερ|pretzel|wafer|βάφλ|γκοφρ'),
  serve(30, 'crisps|<chips>|τσιπς|γαριδάκ|popcorn|ποπ κορν|snack'),
  serve(40, 'cereal|δημητριακ|granola|γκρανόλα|muesli|μούσλι|corn flakes'),
  serve(30, '<nuts>|ξηροί καρποί|αμύγδαλ|καρύδι|φιστίκ|κάσιου|cashew|almond|walnut|pistachio|ηλιόσπορ'),
  serve(40, 'cheese|τυρ[ίι]|φέτα>|<feta>|γραβιέρ|κασέρι|παρμεζ|gouda|edam|κεφαλοτ'),
  {
    ...serve(10, 'coffee|καφ[έε]|<tea>|τσ[άα]ι|chamomile|χαμομ[ήη]λ|herbal|hibiscus|ιβ[ίι]σκ|infusion|αφέψημα'),
    brewedGrams: CUP_GRAMS,
  },
  serve(80, 'pasta|ζυμαρικ|spaghetti|μακαρόν|noodle|κριθαράκ'),
  serve(60, '<rice>|ρύζι|φακές|lentil|beans|φασόλ|ρεβίθ|chickpea|flour|αλεύρ|sugar|ζάχαρ|semolina|σιμιγδ'),
  serve(50, 'bread|ψωμ|τοστ|toast|φρυγανι|παξιμάδ|rusk'),
  serve(CUP_GRAMS, 'juice|χυμ[όο]|water|νερ[όο]|soda|αναψυκτ|cola|beer|μπύρα|wine|κρασ|milk|γ[άα]λα'),
];

function ruleServingGrams(food: Food): number | undefined {
  const text = namesAndTags(food);
  // Order decides: 'milk chocolate' meets the chocolate rule before the milk one and gets 25 g,
  // not a cup.
  const rule = SERVING_RULES.find(({ test }) => test.test(text));
  // Tea at 1 kcal is taken as brewed and gets 250 g; ground coffee at 350 kcal gets 10 g.
  return (food.kcal100g <= BREWED_MAX_KCAL ? rule?.brewedGrams : undefined) ?? rule?.grams;
}

function chosenGrams(food: Food, kcalCap: number): number {
  const typical = food.typicalPlatedGrams ?? 0;
  const rule = food.dataType === 'branded' ? ruleServingGrams(food) : undefined;
  if (typical <= 0) return rule ?? DEFAULT_GRAMS;
  if (rule === undefined) return typical;

  // A 1500 g bottle of water comes down to one cup here, though its energy would never pass the
  // cap.
  const isLightDrink = rule >= CUP_GRAMS && food.kcal100g <= BREWED_MAX_KCAL;
  // 100 g of chocolate at 540 kcal passes 400 and falls to the rule's 25 g. A 38 g bar has about
  // 205 kcal and stays whole.
  const isWholePack = rule < typical && (food.kcal100g * typical) / 100 > kcalCap;
  return isLightDrink || isWholePack ? rule : typical;
}

function roundedServing(grams: number): number {
  if (grams <= 20) return Math.round(grams);
  return roundToStep(grams, grams <= 60 ? 5 : 10);
}

/** A serving that a person eats at once. The listed one, when it passes, is kept to the gram. */
export function realisticServingGrams(food: Food): number {
  const kcalCap = food.dataType === 'branded' ? BRANDED_KCAL_CAP : DISH_KCAL_CAP;
  const chosen = chosenGrams(food, kcalCap);
  // An unlisted branded food at 700 kcal starts from 100 g and is cut to 57.1 g, then rounded to
  // 55. The division is reached only with a positive energy.
  const grams = (food.kcal100g * chosen) / 100 > kcalCap ? (kcalCap * 100) / food.kcal100g : chosen;
  return Math.max(MIN_GRAMS, grams === food.typicalPlatedGrams ? grams : roundedServing(grams));
}

/**
 * An unchanged serving gives back the same record, not a copy.
 */
export function withRealisticServing(food: Food): Food {
  const grams = realisticServingGrams(food);
  return grams === food.typicalPlatedGrams ? food : { ...food, typicalPlatedGrams: grams };
}
