import { unique } from '@/lib/values/lists';
import { memoize } from '@/lib/values/memoize';
import { foldSearchText } from '../fold';
import { latinText } from './latin';
import { phoneticText } from './phonetic';

// A key that has shrunk below this stands at the start of too many words to mean anything.
const SHORTEST_SOUND = 3;
const FORMS_MEMO_CAPACITY = 5_000;

// Aliases repeat names, brands and shelves, which then share their forms.
const formsOfFolded = memoize((folded): readonly string[] => {
  if (!folded) return [];
  const forms = [folded, latinText(folded)];
  const sound = phoneticText(folded);
  if (sound.length >= Math.min(SHORTEST_SOUND, folded.length)) forms.push(sound);
  return unique(forms);
}, FORMS_MEMO_CAPACITY);

/** The distinct ways in which a text is looked for: folded, in Latin letters and by its sound. */
export function searchForms(text: string): readonly string[] {
  return formsOfFolded(foldSearchText(text));
}
