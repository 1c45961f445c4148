/*
 * Edits the account's name in place, on a draft that lives in useAccountActions. Saving goes
 * through the same busy state as the other account actions, so it can't start while one of them
 * runs.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { space } from '@/ui/theme/tokens';
import { NameField } from '../NameField';
import type { AccountActions } from './useAccountActions';

export function RenameEditor({ nameDraft, busy, setNameDraft, saveName }: AccountActions) {
  const t = useT();
  // null means that no edit is open. An emptied field is an empty string and keeps the editor
  // open, with saving disabled.
  if (nameDraft === null) return null;

  // A rename locks the field and the cancel button; another action blocks just the save button.
  const saving = busy === 'rename';
  return (
    <View style={styles.editor}>
      <NameField value={nameDraft} readOnly={saving} onChangeText={setNameDraft} onSubmitEditing={saveName} />
      <View style={styles.buttons}>
        <Button label={t.cancel} variant="ghost" size="sm" disabled={saving} onPress={() => setNameDraft(null)} />
        <Button
          label={t.save}
          size="sm"
          loading={saving}
          disabled={!nameDraft.trim() || busy !== null}
          onPress={saveName}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: space.sm },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.xs },
});
