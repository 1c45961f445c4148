/*
 * Draws small pills, an icon with a word, that mark a product as organic or vegan. The two
 * exported badges differ only in icon and translated word, and both leave the drawing to
 * `TraitBadge`.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { CapsText } from '@/ui/text/CapsText';
import { colors, radius, sans, space } from '@/ui/theme/tokens';

export function OrganicBadge() {
  return <TraitBadge icon="leaf" word={useT().organicBadge} />;
}

export function VeganBadge() {
  return <TraitBadge icon="flower-outline" word={useT().veganBadge} />;
}

interface TraitBadgeProps {
  icon: IconName;
  word: string;
}

/**
 * The view is one accessible element labelled with the word, so a screen reader says it once and
 * does not stop at the icon and text separately.
 */
function TraitBadge({ icon, word }: TraitBadgeProps) {
  return (
    <View accessible role="img" aria-label={word} style={styles.badge}>
      <Icon name={icon} size={11} color={colors.olive} />
      <CapsText style={styles.word}>{word}</CapsText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xxs,
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: colors.sage,
    backgroundColor: colors.oliveSoft,
  },
  word: { ...sans(10, 'bold'), lineHeight: 14, letterSpacing: 0.6, color: colors.olive },
});
