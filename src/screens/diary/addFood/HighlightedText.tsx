/*
 * Renders a text with the parts that match a query marked, by nesting styled texts in one outer
 * text so that the whole still wraps as a single paragraph.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { highlightParts } from '@/lib/catalog/search/highlight';
import { Text } from '@/ui/text/Text';
import { colors, fonts, weights } from '@/ui/theme/tokens';

interface HighlightedTextProps {
  text: string;
  query: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export function HighlightedText({ text, query, style, testID }: HighlightedTextProps) {
  // Parts can repeat, as the same letters may match twice, so the position serves as the key.
  const parts = highlightParts(text, query).map((part, position) => ({ ...part, position }));
  return (
    <Text style={style} testID={testID}>
      {parts.map(({ text, hit, position }) =>
        hit ? (
          <Text key={position} style={styles.hit}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

const styles = StyleSheet.create({
  hit: {
    backgroundColor: colors.goldSoft,
    color: colors.oliveDark,
    fontFamily: fonts.display,
    fontWeight: weights.bold,
  },
});
