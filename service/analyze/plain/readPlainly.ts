import { isBranded } from '@/lib/analysis/grounding/matching/matchIndex';
import type { VisionAnswer, VisionItem } from '@/lib/analysis/reply';
import type { Food } from '@/lib/catalog/food';
import { pictureKindFromFood } from '@/lib/catalog/kinds/kindOf';
import { unique } from '@/lib/values/lists';
import { oneLine } from '../../outside/foreignValues';
import { mentionsIn } from './mentions';
import { phrasesOf } from './phrases';

/** On either side of where the app asks for a meal to be checked. */
const CONFIDENCE = { understood: 0.7, guessed: 0.3 };
const MOST_PHRASES = 40;
const MOST_WORDS_IN_PHRASE = 8;
const TITLE_LENGTH = 120;

/** Its names and its own values lead the app's matching back to this food. */
function itemOf(food: Food, estimatedGrams: number, confidence: number): VisionItem {
  return {
    nameEn: food.nameEn,
    nameEl: food.nameEl,
    brand: isBranded(food) ? food.nameEn.split(' ')[0] : undefined,
    kind: pictureKindFromFood(food),
    estimatedGrams,
    amountSeen: 'counted',
    confidence,
    modelKcal100g: food.kcal100g,
    modelProtein100g: food.protein100g,
    modelCarb100g: food.carb100g,
    modelFat100g: food.fat100g,
  };
}

function titleIn(locale: string, names: string[]): string {
  return new Intl.ListFormat(locale).format(unique(names));
}

/**
 * Reads a description without a model: the built-in foods that it names, with their amounts. Null when it names none.
 * If any word was skipped or any amount guessed, the person's words stay the title and the meal asks to be checked.
 */
export function readPlainly(description: string): VisionAnswer | null {
  const phrases = phrasesOf(description);
  const readable = phrases.filter(({ words }) => words.length <= MOST_WORDS_IN_PHRASE).slice(0, MOST_PHRASES);
  const mentions = mentionsIn(readable);
  const items = mentions.flatMap(({ food, grams, isGuess }) =>
    food ? itemOf(food, grams, isGuess ? CONFIDENCE.guessed : CONFIDENCE.understood) : [],
  );
  if (items.length === 0) return null;

  const isUnderstood = readable.length === phrases.length && !mentions.some(({ isGuess }) => isGuess);
  const ownWords = oneLine(description, TITLE_LENGTH);
  return {
    dishNameEn: isUnderstood
      ? titleIn(
          'en-GB',
          items.map(({ nameEn }) => nameEn),
        )
      : ownWords,
    dishNameEl: isUnderstood
      ? titleIn(
          'el',
          items.map(({ nameEn, nameEl }) => nameEl ?? nameEn),
        )
      : ownWords,
    cuisine: 'other',
    mealSlotGuess: 'unknown',
    overallConfidence: isUnderstood ? CONFIDENCE.understood : CONFIDENCE.guessed,
    hiddenCalorieWarnings: [],
    items,
  };
}
