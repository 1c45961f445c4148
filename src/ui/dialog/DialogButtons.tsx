import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '../controls/Button';
import { space } from '../theme/tokens';

interface DialogButtonsProps {
  cancel: ButtonProps;
  confirm: ButtonProps;
}

export function DialogButtons({ cancel, confirm }: DialogButtonsProps) {
  return (
    <View style={styles.buttons}>
      <Button variant="secondary" {...cancel} style={styles.button} />
      <Button {...confirm} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, marginTop: space.xxs },
  // Half a phone's width leaves a long Greek word no room for the usual padding.
  button: { flex: 1, paddingHorizontal: space.xs },
});
