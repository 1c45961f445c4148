/*
 * Renders one tab's line in an editor for the tab bar: its icon and name, arrows that reorder it
 * and a switch that shows or hides it. The row holds no state. Each press derives a new bar from
 * the `bar` prop and hands it to `onChange`, so the row changes only once the parent passes the
 * result back in.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { ICONS } from '@/shell/tabs/tables/icons';
import { isKept, moveTab, type Tab, tabLabel, toggleTab } from '@/state/stored/tabBar';
import { SWITCH_WIDTH, Switch } from '@/ui/controls/Switch';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { rowStyles } from '@/ui/rows/rowStyles';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';

interface TabRowProps {
  tab: Tab;
  /**
   * Carries both order and visibility: a tab that is missing from this list counts as hidden,
   * which greys its icon and label and takes its arrows away.
   */
  bar: readonly Tab[];
  onChange: (bar: Tab[]) => void;
}

export function TabRow({ tab, bar, onChange }: TabRowProps) {
  const t = useT();
  const label = tabLabel(t, tab);
  const shown = bar.includes(tab);
  // `step` is -1 for one place up and 1 for one place down. The arrows are disabled at the ends,
  // so in a bar of three the first tab can't ask for -1 nor the last for 1.
  const move = (step: number) => onChange(moveTab(bar, tab, step));

  return (
    <View style={[styles.row, rowStyles.ruled]}>
      <Icon name={ICONS[tab].off} size={22} color={shown ? colors.olive : colors.muted} />
      <Text numberOfLines={1} style={[styles.label, !shown && styles.hidden]}>
        {label}
      </Text>
      {shown ? (
        <>
          <Arrow icon="chevron-up" label={t.tabBarUp(label)} disabled={tab === bar[0]} onPress={() => move(-1)} />
          <Arrow
            icon="chevron-down"
            label={t.tabBarDown(label)}
            disabled={tab === bar.at(-1)}
            onPress={() => move(1)}
          />
        </>
      ) : null}
      <View style={styles.switchPlace}>
        {isKept(tab) ? null : (
          <Switch label={t.tabBarShow(label)} on={shown} onToggle={() => onChange(toggleTab(bar, tab))} />
        )}
      </View>
    </View>
  );
}

interface ArrowProps {
  icon: IconName;
  label: string;
  disabled: boolean;
  onPress: () => void;
}

function Arrow({ icon, label, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.disabled]}
    >
      <Icon name={icon} size={18} color={colors.oliveDark} />
    </Touchable>
  );
}

/**
 * `switchPlace` keeps the width of a switch even for a kept tab, which has none, so the arrows
 * line up from row to row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs, minHeight: 60 },
  label: { ...sans(16, 'semibold'), flex: 1, marginLeft: space.xxs },
  hidden: { color: colors.muted },
  arrow: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveSoft,
  },
  disabled: { opacity: 0.35 },
  switchPlace: { width: SWITCH_WIDTH, marginLeft: space.xxs },
});
