/*
 * Edits the name of the open basket, and serves both to save it for the first time and to rename
 * it. The draft stays local until it is submitted.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import { MAX_NAME_LENGTH } from '@/state/stored/savedBasket';
import { Button } from '@/ui/controls/Button';
import { Field } from '@/ui/controls/Field';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { shared } from '../basketStyles';
import { useSavedName } from '../useBasketTitle';

interface NameFormProps {
  onSave: (name: string) => void;
}

export function NameForm({ onSave }: NameFormProps) {
  const t = useT();
  const savedName = useSavedName();
  // The saved name only seeds the draft. A later change of it does not reach the field, so the
  // parent has to remount the form for another basket.
  const [typed, setTyped] = useState(savedName ?? '');
  const name = typed.trim();
  // Compared after trimming, so adding a space to the end of a saved name does not count as a
  // change.
  const changed = name !== '' && name !== savedName;

  // The keyboard's done key also lands here and does not pass through the disabled button, so the
  // check is needed again.
  function save() {
    if (changed) onSave(name);
  }

  return (
    <View style={shared.stack}>
      <SectionLabel>{t.basketsThis}</SectionLabel>
      <View style={shared.row}>
        <View style={shared.fill}>
          <Field
            label={t.basketsName}
            labelHidden
            placeholder={t.basketsNamePlaceholder}
            value={typed}
            onChangeText={setTyped}
            maxLength={MAX_NAME_LENGTH}
            returnKeyType="done"
            onSubmitEditing={save}
          />
        </View>
        <Button label={savedName ? t.basketsRename : t.save} size="sm" disabled={!changed} onPress={save} />
      </View>
      {savedName ? null : <Text style={shared.detail}>{t.basketsSaveHint}</Text>}
    </View>
  );
}
