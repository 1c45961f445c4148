/*
 * Lets people choose what the score should heed and what they avoid. A press goes straight to the
 * settings store, so there is no save step, and the stored lists come back as the checked chips
 * and as the input of the examples. The note about guessed keys is the one piece of local state.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { AVOID_KEYS, type AvoidKey } from '@/lib/catalog/quality/avoid';
import { CARE_KEYS, CARE_LESS, CARE_MORE, type CareKey } from '@/lib/catalog/quality/care';
import { toggled } from '@/lib/values/lists';
import { useSettings } from '@/state/settings';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { CareChoices } from './scoreCare/CareChoices';
import { CareExamples } from './scoreCare/CareExamples';

/** People's health may hang on these, so they are told that we only guess them. */
const GUESSED_KEYS: readonly AvoidKey[] = ['gluten', 'lactose'];

export function ScoreCareScreen() {
  const t = useT();
  const scoreCare = useSettings((settings) => settings.scoreCare);
  const avoid = useSettings((settings) => settings.avoid);
  const setSettings = useSettings((settings) => settings.setSettings);
  const [labelNote, setLabelNote] = useState(false);

  function toggleCare(key: CareKey) {
    // CARE_KEYS sets the order of the stored list: sugar and then protein is kept as protein,
    // sugar.
    setSettings({ scoreCare: toggled(scoreCare, key, CARE_KEYS) });
  }

  function toggleAvoid(key: AvoidKey) {
    // Looks at the list from before the toggle, so a key that isn't in it is being chosen now.
    // Choosing gluten off doesn't raise the note.
    if (GUESSED_KEYS.includes(key) && !avoid.includes(key)) setLabelNote(true);
    setSettings({ avoid: toggled(avoid, key, AVOID_KEYS) });
  }

  // Both care groups share one list and one handler, so a press in one keeps the choices of the
  // other. The const assertion keeps tone a literal, as CareChoices requires.
  const care = { tone: 'care', labels: t.careKey, chosen: scoreCare, onToggle: toggleCare } as const;
  return (
    <FormPage>
      <CareExamples care={scoreCare} />
      <CareChoices title={t.careMore} keys={CARE_MORE} {...care} />
      <CareChoices title={t.careLess} keys={CARE_LESS} {...care} />
      <CareChoices
        title={t.careAvoid}
        keys={AVOID_KEYS}
        tone="avoid"
        labels={t.avoidKey}
        chosen={avoid}
        onToggle={toggleAvoid}
      />
      {labelNote ? <Banner>{t.careLabelNote}</Banner> : null}
    </FormPage>
  );
}
