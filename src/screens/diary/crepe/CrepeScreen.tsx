/*
 * Lets the user build a crepe from sweet and savory fillings and logs the result. The chosen slugs
 * are the one source: foods and macros are derived from them at each render, the card shows the
 * macros, and the button logs the foods. With a mealId the foods join that meal, otherwise they
 * become a new one.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { CREPE_SAVORY_SLUGS, CREPE_SWEET_SLUGS } from '@/lib/catalog/tables/crepes';
import { addFoodsToMeal, logFoodsAsMeal } from '@/lib/diary/actions/logFoods';
import { crepeWith } from '@/lib/diary/items/crepe';
import { useParam } from '@/shell/navigation/useParam';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { PageHeader } from '@/ui/page/PageHeader';
import { Muted } from '@/ui/text/Muted';
import { backToMeal } from '../meal/backToMeal';
import { CrepeCard } from './CrepeCard';
import { FillingChips } from './FillingChips';

export function CrepeScreen() {
  const t = useT();
  const queryClient = useQueryClient();
  const mealId = useParam('mealId');
  const [chosen, setChosen] = useState<string[]>([]);
  const [logging, setLogging] = useState(false);
  const [error, setError] = useState('');
  const { foods, macros } = crepeWith(chosen);

  function toggle(slug: string) {
    // Builds a new array, as state must not be changed in place. Toggling a in [a, b] gives [b],
    // and toggling it again gives [b, a].
    setChosen(chosen.includes(slug) ? chosen.filter((other) => other !== slug) : [...chosen, slug]);
  }

  async function log() {
    setLogging(true);
    setError('');
    try {
      // Both branches wait for the write before they navigate, so a failure leaves the user here
      // with the fillings still chosen. The new meal replaces this screen, so going back does not
      // return to the builder.
      if (mealId) {
        await addFoodsToMeal(mealId, foods, queryClient);
        backToMeal(mealId);
      } else {
        const logged = await logFoodsAsMeal(foods, queryClient);
        router.replace(`/meal/${logged.mealId}`);
      }
    } catch {
      setError(t.couldNotLogFood);
      // Cleared only on failure: after a success the button keeps loading while the screen leaves.
      setLogging(false);
    }
  }

  return (
    <FormPage>
      <PageHeader title={t.crepeTitle} subtitle={t.crepeSubtitle} />
      <CrepeCard macros={macros} />
      {error ? <Banner tone="danger">{error}</Banner> : null}
      <FillingChips title={t.crepeSweet} slugs={CREPE_SWEET_SLUGS} chosen={chosen} onToggle={toggle} />
      <FillingChips title={t.crepeSavory} slugs={CREPE_SAVORY_SLUGS} chosen={chosen} onToggle={toggle} />
      <Muted>{t.crepePickFillings}</Muted>
      <Button label={mealId ? t.crepeAddToMeal : t.crepeLog} loading={logging} onPress={log} />
    </FormPage>
  );
}
