/*
 * Renders the editable text of a label form in three groups: name, brand and quantity, then the
 * nutrient table, then the ingredients. The form is held outside: values come in through form, and
 * an edit goes out through onEdit as a partial object with just the changed field, which the owner
 * has to merge. Numbers stay text here, and the quantity and the nutrients get their props from
 * one shared helper.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import {
  type LabelForm,
  LONGEST_TEXT,
  NUTRIENT_FIELDS,
  NUTRIENT_NAMES,
  type NumberField,
} from '@/lib/barcode/label/form';
import { Field } from '@/ui/controls/Field';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

/** Each is a part of the nutrient above it. */
const PARTS: readonly NumberField[] = ['satFat', 'sugars'];
/**
 * The g flag strips each unwanted character, not just the first. Digits, both separators and the
 * minus sign survive, so '12,5 g' becomes '12,5', but '1.2.3' passes too: whether the rest is a
 * number is not decided here.
 */
const NOT_OF_A_NUMBER = /[^\d.,-]/g;

interface FieldsProps {
  form: LabelForm;
  onEdit: (fields: Partial<LabelForm>) => void;
}

/**
 * Builds the props that number fields share, to be spread into a Field. Cleaning happens on each
 * change, before the text reaches the form, so pasted text is filtered as well.
 */
function numberEntry(field: NumberField, { form, onEdit }: FieldsProps) {
  return {
    decimal: true,
    maxLength: LONGEST_TEXT.number,
    value: form[field],
    onChangeText: (text: string) => onEdit({ [field]: text.replace(NOT_OF_A_NUMBER, '') }),
  };
}

export function PackFields(props: FieldsProps) {
  const t = useT();
  const { form, onEdit } = props;
  return (
    <>
      <Field
        label={t.labelName}
        maxLength={LONGEST_TEXT.name}
        value={form.name}
        onChangeText={(name) => onEdit({ name })}
      />
      <View style={styles.pair}>
        <View style={styles.half}>
          <Field
            label={t.labelBrand}
            maxLength={LONGEST_TEXT.brand}
            value={form.brand}
            onChangeText={(brand) => onEdit({ brand })}
          />
        </View>
        <View style={styles.half}>
          <Field label={`${t.labelQuantity} (${form.unit})`} {...numberEntry('quantity', props)} />
        </View>
      </View>
    </>
  );
}

/** Laid out as the pack's own table is, so that the two are easy to compare. */
export function NutrientFields(props: FieldsProps) {
  const t = useT();
  return (
    <View style={styles.group}>
      <SectionLabel>{t.labelPer100(props.form.unit)}</SectionLabel>
      {NUTRIENT_FIELDS.map((field) => {
        // Energy has a text of its own; the other nutrients put their translated name into the
        // grams text.
        const label = field === 'kcal' ? t.labelKcal : t.labelGrams(t[NUTRIENT_NAMES[field]]);
        // The visible name is aria-hidden because the Field carries the same label, which a screen
        // reader would otherwise meet twice.
        return (
          <View key={field} style={styles.row}>
            <Text aria-hidden style={[styles.name, PARTS.includes(field) && styles.part]}>
              {label}
            </Text>
            <Field
              label={label}
              labelHidden
              placeholder=""
              inline
              style={styles.number}
              {...numberEntry(field, props)}
            />
          </View>
        );
      })}
    </View>
  );
}

export function IngredientsField({ form, onEdit }: FieldsProps) {
  const t = useT();
  return (
    <View style={styles.group}>
      <SectionLabel>{t.labelIngredients}</SectionLabel>
      <Field
        label={t.labelIngredients}
        labelHidden
        placeholder=""
        multiline
        maxLength={LONGEST_TEXT.ingredients}
        value={form.ingredients}
        onChangeText={(ingredients) => onEdit({ ingredients })}
        style={styles.ingredients}
      />
    </View>
  );
}

/**
 * In a nutrient row, part is laid over name: its font and colour win, while flex: 1 from name
 * still holds and keeps the number boxes aligned.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'flex-end', gap: space.sm },
  half: { flex: 1 },
  group: { gap: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { ...sans(16, 'semibold'), flex: 1 },
  part: { ...sans(16), paddingLeft: space.sm, color: colors.inkSoft },
  number: { width: 104, backgroundColor: colors.paperElevated },
  ingredients: { minHeight: 110, textAlignVertical: 'top' },
});
