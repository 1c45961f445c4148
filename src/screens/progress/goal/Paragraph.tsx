import { StyleSheet } from 'react-native';
import { Body } from '@/ui/text/Body';
import type { TextProps } from '@/ui/text/Text';

/** Body text for inside a card, where the lines are short. */
export function Paragraph({ style, ...rest }: TextProps) {
  return <Body {...rest} style={[styles.paragraph, style]} />;
}

const styles = StyleSheet.create({
  paragraph: { fontSize: 16, lineHeight: 23 },
});
