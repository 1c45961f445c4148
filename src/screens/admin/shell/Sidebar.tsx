/*
 * Lays out the admin navigation column: brand mark, main links, the signed-in admin, then settings
 * and sign-out. Icons and titles come from the SECTIONS table, and presses go back to the parent
 * through onSection and onSignOut. The column keeps no selection of its own, so the highlighted
 * link changes only when the parent passes a new section.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { initialsOf } from '@/lib/admin/accounts/initials';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import type { AdminSection } from '@/lib/admin/place';
import { AppMark } from '@/shell/AppMark';
import { Wordmark } from '@/ui/brand/Wordmark';
import { Avatar } from '@/ui/figures/Avatar';
import { Text } from '@/ui/text/Text';
import { colors, rule, sans, space, type } from '@/ui/theme/tokens';
import { NavLink } from './NavLink';
import { SECTIONS } from './sections';

/**
 * The order here is the order on screen. Settings is left out because it is drawn as a small link
 * beside sign-out, below the admin's name.
 */
const MAIN_SECTIONS = ['home', 'people', 'analyses', 'review'] as const;

interface SidebarProps {
  admin: AdminUser;
  section: AdminSection;
  /**
   * Shown on the review link alone; the other main links get 0, which NavLink draws as no badge.
   */
  reviewCount: number;
  onSection: (section: AdminSection) => void;
  onSignOut: () => void;
}

export function Sidebar({ admin, section, reviewCount, onSection, onSignOut }: SidebarProps) {
  const t = useT();
  const { top, bottom } = useSafeAreaInsets();
  // The owner is shown under a translated name instead of the stored one, and the avatar's
  // initials are taken from whichever name is chosen.
  const name = admin.owner ? t.admOwnerName : admin.name;

  // Builds the props that a main link and the settings link have in common, ready to be spread
  // into NavLink. Sign-out doesn't use it, as it is an action with no section and is never
  // current.
  function linkTo(target: AdminSection) {
    const { icon, title } = SECTIONS[target];
    // The table holds a text key, not a text, so the label is looked up at render time and follows
    // the language.
    return { icon, label: t[title], current: target === section, onPress: () => onSection(target) };
  }

  return (
    <ScrollView
      role="navigation"
      style={styles.sidebar}
      contentContainerStyle={[styles.content, { paddingTop: top + 20, paddingBottom: bottom + space.sm }]}
    >
      <View style={styles.identity}>
        <AppMark size={34} />
        <View>
          <Wordmark size={18} color={colors.ink} />
          <Text style={styles.role}>ADMIN</Text>
        </View>
      </View>

      <View style={styles.sections}>
        {MAIN_SECTIONS.map((target) => (
          <NavLink key={target} {...linkTo(target)} badge={target === 'review' ? reviewCount : 0} />
        ))}
      </View>

      <View style={styles.identity}>
        <Avatar name={name} initials={initialsOf(name)} size={34} />
        <View style={styles.who}>
          <Text numberOfLines={1} style={sans(14, 'bold')}>
            {name}
          </Text>
          {admin.email ? (
            <Text numberOfLines={1} style={styles.email}>
              {admin.email}
            </Text>
          ) : null}
        </View>
      </View>
      <View>
        <NavLink small {...linkTo('settings')} />
        <NavLink small icon="log-out-outline" label={t.admSignOut} onPress={onSignOut} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sidebar: { borderRightWidth: 1, borderRightColor: colors.line, backgroundColor: colors.paperElevated },
  content: { flexGrow: 1, gap: space.sm, paddingHorizontal: space.sm },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: space.xs },
  role: { ...type.kicker, fontSize: 10 },
  sections: { ...rule, flexGrow: 1, gap: 2, paddingVertical: space.sm },
  who: { flex: 1 },
  email: { ...sans(13), color: colors.muted },
});
