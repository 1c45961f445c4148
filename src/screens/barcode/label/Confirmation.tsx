/*
 * Sums up what was read from a label so that the user can send it or go and correct it. The values
 * come straight from the flow's form and cannot be edited here. For a shelf product the heading
 * names the known product and the line below tells what the pack said, so the two can be compared.
 * The fix button fires `correct`, and the form's values stay in the flow's state.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { isForShelf } from '@/lib/barcode/label/flow/purpose';
import { packName } from '@/lib/barcode/packName';
import { Button } from '@/ui/controls/Button';
import { Card } from '@/ui/page/Card';
import { FormPage } from '@/ui/page/FormPage';
import { Body } from '@/ui/text/Body';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { sans, space, tabular } from '@/ui/theme/tokens';
import { Choices } from '../Choices';
import { PhotoRow } from './PhotoRow';
import { packLine } from './packLine';
import { SendControls } from './SendControls';
import type { StageProps } from './useLabelFlow';

/**
 * Pairs a form field with the key of its label, in the order shown. `as const` keeps the literal
 * names, so `form[field]` and `t[name]` are checked by the compiler.
 */
const MAIN_ROWS = [
  ['kcal', 'labelKcal'],
  ['protein', 'nutrientProtein'],
  ['carbs', 'nutrientCarbs'],
  ['fat', 'nutrientFat'],
] as const;

/** The gist of a clean reading, in place of the whole form. */
export function Confirmation({ flow }: StageProps) {
  const t = useT();
  const { purpose, shelfFood, photos, form } = flow.state;
  const forShelf = isForShelf(purpose);
  // Outside the shelf case the heading can already show `form.name`, so the name is blanked in a
  // copy before the line is built. The form itself is not changed. An empty line is not drawn.
  const line = packLine(forShelf ? form : { ...form, name: '' });

  return (
    <FormPage>
      <PhotoRow photos={photos} />
      <Card style={styles.card} testID="label-confirmation">
        <View style={styles.head}>
          <Headline>{shelfFood ? packName(shelfFood) : form.name}</Headline>
          {line ? <Muted>{forShelf ? t.shelfReadOnPack(line) : line}</Muted> : null}
        </View>
        <SectionLabel>{t.labelPer100(form.unit)}</SectionLabel>
        {MAIN_ROWS.map(([field, name]) => (
          <View key={field} style={styles.row}>
            <Body>{t[name]}</Body>
            <Text style={styles.value}>{form[field]}</Text>
          </View>
        ))}
      </Card>
      <Choices>
        <SendControls flow={flow} />
        <Button label={t.labelFixIt} variant="ghost" onPress={() => flow.fire('correct')} />
      </Choices>
    </FormPage>
  );
}

/**
 * Tabular digits have equal widths, so the values line up from row to row.
 */
const styles = StyleSheet.create({
  card: { gap: space.xxs },
  head: { paddingBottom: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.sm },
  value: { ...sans(17, 'bold'), ...tabular },
});
