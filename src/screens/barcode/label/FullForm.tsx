/*
 * Shows the whole label form for checking and editing, with the photos and the product it belongs
 * to. Edits go to the flow as events and come back as new state, so the fields hold nothing of
 * their own here. Errors and warnings are worked out from that state and stand directly above the
 * send controls. A shelf product gets a shorter form, without the pack and ingredients fields.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { checkOf } from '@/lib/barcode/label/flow/formView';
import { isCorrection, isForShelf } from '@/lib/barcode/label/flow/purpose';
import { LABEL_UNITS, type LabelForm } from '@/lib/barcode/label/form';
import { Button } from '@/ui/controls/Button';
import { Segmented } from '@/ui/controls/Segmented';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { Choices } from '../Choices';
import { IngredientsField, NutrientFields, PackFields } from './LabelFields';
import { PhotoRow } from './PhotoRow';
import { packLine } from './packLine';
import { SendControls } from './SendControls';
import { Subject } from './Subject';
import type { StageProps } from './useLabelFlow';

/**
 * Built once from the list of units, so a unit added there appears in the control as well.
 */
const UNIT_OPTIONS = LABEL_UNITS.map((unit) => ({ value: unit, label: unit }));

export function FullForm({ flow }: StageProps) {
  const t = useT();
  const { state, fire } = flow;
  const { purpose, shelfFood, photos, reading, form } = state;
  // Worked out again on each render, so the messages follow the edits without a separate
  // validation step.
  const { errors, warnings } = checkOf(state);
  const forShelf = isForShelf(purpose);
  // A shelf product's pack details cannot be edited here, so they are shown as a line of text. The
  // empty string leaves that line out for other products, which have fields for them.
  const readOnPack = forShelf ? packLine(form) : '';
  // Takes just the fields that changed: picking a unit sends `{ unit }` and nothing else.
  const edit = (fields: Partial<LabelForm>) => fire('edit', fields);

  // The texts about a reading need one to exist, so a form filled in by hand shows neither. The
  // per-serving warning appears when the label was read as such. A correction without photos also
  // offers to photograph the label instead, and that button goes once there is a photo.
  return (
    <FormPage>
      <Subject food={shelfFood} code={purpose.code} />
      <PhotoRow photos={photos} />
      {reading ? <Body>{t.labelCheckRead}</Body> : null}
      {reading?.per === 'serving' ? <Banner tone="warning">{t.labelPerServing}</Banner> : null}
      {isCorrection(purpose) && photos.length === 0 ? (
        <Button
          label={t.scanPhotographLabel}
          icon="camera"
          variant="secondary"
          onPress={() => fire('photographInstead')}
        />
      ) : null}
      {readOnPack ? <Muted>{t.shelfReadOnPack(readOnPack)}</Muted> : null}
      {forShelf ? null : <PackFields form={form} onEdit={edit} />}
      <Segmented label={t.labelUnit} options={UNIT_OPTIONS} value={form.unit} onChange={(unit) => edit({ unit })} />
      <NutrientFields form={form} onEdit={edit} />
      {forShelf ? null : <IngredientsField form={form} onEdit={edit} />}
      <Choices>
        {errors.map((error) => (
          <Text key={error} role="alert" style={styles.error}>
            {t.labelErrors[error]}
          </Text>
        ))}
        {warnings.map((warning) => (
          <Banner key={warning} tone="warning">
            {t.labelWarnings[warning]}
          </Banner>
        ))}
        <SendControls flow={flow} />
      </Choices>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  error: { ...sans(15, 'semibold'), lineHeight: 21, color: colors.danger },
});
