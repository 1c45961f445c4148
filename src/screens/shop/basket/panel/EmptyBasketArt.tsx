/*
 * Draws the picture for an empty basket: a raised circle with a basket and a tilted price tag,
 * among small food bubbles. The bubbles come from a table that gives each its icon, size, colours
 * and place. The whole picture is hidden from screen readers, so whatever it should tell must also
 * stand in text beside it.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { shared } from '../basketStyles';

/**
 * `fill` colours the bubble and `ink` the icon on it. The table below takes its tone names from
 * these keys, so a misspelt tone fails to compile.
 */
const TONES = {
  sage: { fill: colors.sage, ink: colors.oliveDark },
  clay: { fill: colors.claySoft, ink: colors.clay },
  gold: { fill: colors.goldSoft, ink: colors.gold },
  paper: { fill: colors.paperElevated, ink: colors.oliveMid },
};

/**
 * Places are offsets from the edges of the box, so a bubble set from the right keeps its distance
 * to that edge at any width. The icon name is also the React key, so no icon may appear twice.
 */
const BUBBLES: [icon: IconName, diameter: number, tone: keyof typeof TONES, place: ViewStyle][] = [
  ['leaf-outline', 42, 'sage', { left: 26, top: 18 }],
  ['nutrition-outline', 38, 'clay', { right: 30, top: 14 }],
  ['fish-outline', 34, 'paper', { left: 18, bottom: 18 }],
  ['wine-outline', 38, 'gold', { right: 20, bottom: 22 }],
  ['egg-outline', 28, 'gold', { left: 82, bottom: 10 }],
  ['cafe-outline', 28, 'sage', { right: 84, top: 10 }],
];

export function EmptyBasketArt() {
  // Each icon is half as wide as its bubble, so a diameter of 42 gives an icon of 21. The circle
  // comes after the bubbles and is therefore drawn over them where a narrow box makes them meet.
  return (
    <View aria-hidden style={[styles.centred, styles.box]}>
      {BUBBLES.map(([icon, diameter, tone, place]) => (
        <View
          key={icon}
          style={[
            styles.centred,
            styles.bubble,
            place,
            { width: diameter, height: diameter, backgroundColor: TONES[tone].fill },
          ]}
        >
          <Icon name={icon} size={Math.round(diameter / 2)} color={TONES[tone].ink} />
        </View>
      ))}
      <View style={[styles.centred, styles.circle]}>
        <Icon name="basket-outline" size={44} color={colors.olive} />
        <View style={[shared.inline, styles.tag]}>
          <Icon name="pricetag" size={11} color={colors.onAccent} />
          <Text style={styles.euro}>€</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The box clips bubbles that do not fit. The tag is placed from the circle, not from the box, and
 * its negative `right` lets it stick out 10 past the circle's edge.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { height: 140, overflow: 'hidden', borderRadius: radius.sm, backgroundColor: colors.oliveSoft },
  bubble: { position: 'absolute', borderRadius: radius.pill },
  circle: { ...raised, width: 92, height: 92, borderRadius: radius.pill },
  tag: {
    position: 'absolute',
    right: -10,
    bottom: 4,
    paddingHorizontal: space.xs,
    paddingVertical: 2,
    borderRadius: radius.xs,
    backgroundColor: colors.clayFill,
    transform: [{ rotate: '-8deg' }],
  },
  euro: { ...sans(13, 'bold'), color: colors.onAccent },
});
