/*
 * Lets the user correct a logged meal by writing a note, and offers a food search as the other
 * way. The screen picks which fix a note becomes, and `useMealFix` runs it and reports back
 * through `running` and `message`. A missing meal and a missing model each replace the form with a
 * simpler page. While a fix runs, the field is read-only and the buttons are disabled or loading.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useReaderMissing } from '@/lib/analysis/allowance/useReaderMissing';
import { HINT_MAX } from '@/lib/analysis/amendment/hint';
import { useMeal } from '@/lib/diary/queries/hooks';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import { MealNotFound } from '@/screens/diary/meal/MealNotFound';
import { searchForMeal } from '@/shell/navigation/searchLinks';
import { useParam } from '@/shell/navigation/useParam';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { Button } from '@/ui/controls/Button';
import { Field } from '@/ui/controls/Field';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { useMealFix } from './useMealFix';

export function MealFixScreen() {
  const t = useT();
  const mealId = useParam('id');
  const { data: meal, isLoading } = useMeal(mealId);
  const arriving = useDiaryArriving();
  const { running, message, run } = useMealFix(mealId);
  const noModel = useReaderMissing('model');
  const [note, setNote] = useState('');

  const busy = running !== null;
  // Hidden items do not count, so a meal whose items are all hidden is treated as having no foods.
  // It is also false until the meal has loaded.
  const hasFoods = meal?.items.some((item) => item.visible) ?? false;
  const hasPhoto = mealHasPhoto(meal);
  // A note needs something to work on: foods to amend, or a photo to read again. One made of
  // spaces is refused.
  const canSend = note.trim() !== '' && !busy && (hasFoods || hasPhoto);

  function send() {
    // The keyboard's send key calls this too and passes by the disabled button, so the check is
    // repeated here. Foods present means `amend`; none, but a photo, means `revise`.
    if (canSend) void run(hasFoods ? 'amend' : 'revise', note);
  }

  function searchInstead() {
    // Replaces this screen, so going back from the search does not return to the note.
    router.replace(searchForMeal(mealId, t.addIngredient));
  }

  // Absence is believed once the query has finished and the diary is no longer arriving. Before
  // that, a meal that is still on its way would be reported as not found.
  if (!meal && !isLoading && !arriving) {
    return (
      <FormPage>
        <MealNotFound />
      </FormPage>
    );
  }

  // Without a model no note can be acted on, so the search is the one way left on the page.
  if (noModel) {
    return (
      <FormPage>
        <Muted>{t.noReaderFix}</Muted>
        <Button label={t.fixSearchFoods} icon="search" onPress={searchInstead} />
      </FormPage>
    );
  }

  // Shared by both links below the form. The photo recheck passes the note as it stands, even an
  // empty one, since it does not go through `send`.
  const link = { variant: 'ghost', size: 'sm', disabled: busy } as const;
  return (
    <FormPage>
      <Muted>{t.amendBody}</Muted>
      <Field
        label={t.amendLabel}
        placeholder={t.amendPlaceholder}
        value={note}
        onChangeText={setNote}
        maxLength={HINT_MAX}
        readOnly={busy}
        multiline
        autoFocus
        enterKeyHint="send"
        // Without it, Enter starts a new line. A browser does not know its successor, `submitBehavior`.
        blurOnSubmit
        onSubmitEditing={send}
        style={styles.note}
      />
      {message ? <Banner tone={message.tone}>{message.text}</Banner> : null}
      <Button label={running === 'amend' ? t.amendBusy : t.fixSend} loading={busy} disabled={!canSend} onPress={send} />
      <View style={styles.links}>
        {hasFoods && hasPhoto ? (
          <Button {...link} label={t.fixRecheck} icon="refresh" onPress={() => run('revise', note)} />
        ) : null}
        <Button {...link} label={t.fixSearchFoods} icon="search" onPress={searchInstead} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  note: { minHeight: 180, textAlignVertical: 'top' },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.sm },
});
