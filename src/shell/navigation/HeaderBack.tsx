import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { unique } from '@/lib/values/lists';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { useGoBack } from './useGoBack';

interface HeaderBackProps {
  /** Written out only where there is room for it beside the screen's own title. */
  title: string;
}

/** In place of the router's button, which is missing when no screen lies beneath, and speaks only English. */
export function HeaderBack({ title }: HeaderBackProps) {
  const t = useT();
  const goBack = useGoBack();
  return (
    <Touchable aria-label={unique([t.back, title]).join(', ')} onPress={goBack} style={styles.button}>
      <Icon name="arrow-back" size={24} color={colors.oliveDark} />
      {useWideLayout() ? <Text style={styles.title}>{title}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 48, paddingHorizontal: space.sm },
  title: { ...sans(16, 'semibold'), color: colors.oliveDark },
});
