import { useIsFocused } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { useT } from '@/i18n/useT';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { proposeLink } from '@/lib/barcode/proposals/links/proposeLink';
import { isCrepeShellFood } from '@/lib/catalog/tables/crepes';
import { useParam } from '@/shell/navigation/useParam';
import { useProductView } from '@/state/productView';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import type { AddFood } from '../useAddFood';

/** "teach" links a new code, "relink" corrects a link, and "drop" asks whether to report that link instead. */
export interface Lesson {
  code: string;
  step: 'teach' | 'relink' | 'drop';
}

/** Anyone can write a link to this screen or a product's, so its code is checked before it is proposed to everyone. */
function lessonOf(teach: string, relink: boolean): Lesson | null {
  const code = normalizeBarcode(teach);
  return code ? { code, step: relink ? 'relink' : 'teach' } : null;
}

export type Teaching = ReturnType<typeof useTeaching>;

/** Which barcode the next picked food is proposed for, and which one is offered for that. */
export function useTeaching() {
  const t = useT();
  const teach = useParam('teach');
  const relink = useParam('relink') === '1';
  const focused = useIsFocused();
  const wronglyLinked = useProductView((view) => view.teach);
  const [lesson, setLesson] = useState(() => lessonOf(teach, relink));
  const [offered, setOffered] = useState<string | null>(null);

  useEffect(() => setLesson(lessonOf(teach, relink)), [teach, relink]);

  useEffect(() => {
    const code = focused && wronglyLinked && useProductView.getState().takeTeach();
    if (code) setLesson(lessonOf(code, true));
  }, [focused, wronglyLinked]);

  useWhileFocused(useCallback(() => setOffered(useProductView.getState().recentUnknown()), []));

  return {
    lesson,
    offered,
    setLesson,
    teach: (code: string) => setLesson({ code, step: 'teach' }),

    dismiss(code: string) {
      useProductView.getState().forgetUnknown(code);
      setOffered(null);
      setLesson(null);
    },

    report(code: string) {
      setLesson(null);
      proposeLink(code, null, t);
    },

    /** For a food that the user chose: it answers the question which product the barcode is. */
    withProposal(addFood: AddFood): AddFood {
      return (food, options) => {
        const answered = isCrepeShellFood(food) ? null : lesson;
        if (answered) setLesson(null);
        addFood(food, options);
        if (answered) proposeLink(answered.code, food, t);
      };
    },
  };
}
