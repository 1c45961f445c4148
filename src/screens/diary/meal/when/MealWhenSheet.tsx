/*
 * Draws the sheet in which a meal's slot, day and time are changed. The form and the saving live
 * in useWhenForm; each control here sends just the fields it alters to change, and the sheet
 * redraws from the merged form. While the calendar is unfolded, the time field, the error and both
 * buttons are hidden, so saving has to wait until a day is chosen or the calendar is folded.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { MEAL_SLOTS } from '@/lib/meal/records';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { Field } from '@/ui/controls/Field';
import { Dialog } from '@/ui/dialog/Dialog';
import { Banner } from '@/ui/notices/Banner';
import { space } from '@/ui/theme/tokens';
import { DayChoice } from './DayChoice';
import { type MealWhenSheetProps, useWhenForm } from './useWhenForm';

/** Which meal of the day it was, on which day and at what time. */
export function MealWhenSheet(props: MealWhenSheetProps) {
  const { visible, onClose } = props;
  const t = useT();
  // The hook gets the same props, since it resets the form on `visible` and calls onClose itself
  // after a successful save.
  const { form, change, saving, save } = useWhenForm(props);

  // Persisting handled taps lets a chip or button react to the first tap while the keyboard is up,
  // which would otherwise only close the keyboard. Choosing a day sets the date and folds the
  // calendar in one change. form.error is a key of the string table, so its wording follows the
  // interface language.
  return (
    <Dialog visible={visible} onClose={onClose} size="sheet" title={t.mealWhenTitle} testID="meal-when">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <View style={styles.slots}>
          {MEAL_SLOTS.map((mealSlot) => (
            <Chip
              key={mealSlot}
              label={t.slot(mealSlot)}
              selected={mealSlot === form.mealSlot}
              onPress={() => change({ mealSlot })}
            />
          ))}
        </View>
        <DayChoice
          day={form.localDate}
          monthAnchor={form.monthAnchor}
          open={form.calendarOpen}
          onToggle={() => change({ calendarOpen: !form.calendarOpen })}
          onShowMonth={(monthAnchor) => change({ monthAnchor })}
          onChoose={(localDate) => change({ localDate, calendarOpen: false })}
        />
        {form.calendarOpen ? null : (
          <>
            <Field
              label={t.mealWhenTime}
              placeholder="13:30"
              keyboardType="numbers-and-punctuation"
              value={form.time}
              onChangeText={(time) => change({ time })}
              onSubmitEditing={save}
            />
            {form.error ? <Banner tone="danger">{t[form.error]}</Banner> : null}
            <Button label={t.save} loading={saving} onPress={save} />
            <Button label={t.cancel} variant="ghost" disabled={saving} onPress={onClose} />
          </>
        )}
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.sm },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
