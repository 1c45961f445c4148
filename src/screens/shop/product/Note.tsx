/*
 * Small muted text and a matching text button for the product screen. In `Note` the caller's style
 * comes last and wins; in `NoteLink` the size, hit area and style are fixed, because they follow
 * the spread props.
 */
import { StyleSheet } from 'react-native';
import { TextButton } from '@/ui/controls/TextButton';
import { Text, type TextProps } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

/** The small print of the product screen. */
export function Note({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[styles.note, style]} />;
}

interface NoteLinkProps {
  label: string;
  onPress: () => void;
  role?: 'button' | 'link';
}

export function NoteLink({ role = 'button', ...link }: NoteLinkProps) {
  return <TextButton {...link} role={role} size={14} hitSlop={6} style={styles.link} />;
}

const styles = StyleSheet.create({
  note: { ...sans(13), lineHeight: 18, color: colors.muted },
  link: { alignSelf: 'flex-start', maxWidth: '100%' },
});
