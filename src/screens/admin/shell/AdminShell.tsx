/*
 * Frames the whole admin area: navigation, a top bar with an optional period picker, and the tab
 * of the current section. The place state decides what is shown, holding the section, the open
 * person and the starting points of two tabs; imported helpers work out the next place from the
 * present one. The period is kept here too, so it survives a change of section. On wide screens
 * the navigation stands at the side, on narrow ones it opens as a drawer.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { type PeriodKey, periodFor } from '@/lib/admin/periods';
import { type AdminSection, FIRST_PLACE, toPerson, toSection, toWaiting } from '@/lib/admin/place';
import { parseLocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { useCloseOnBack } from '@/ui/dialog/useCloseOnBack';
import { Banner } from '@/ui/notices/Banner';
import { centredColumn } from '@/ui/page/columns';
import { Screen } from '@/ui/page/Screen';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { layout, rule, space } from '@/ui/theme/tokens';
import { HomeTab } from '../home/HomeTab';
import { PeriodPicker } from '../kit/PeriodPicker';
import { PeopleTab } from '../people/PeopleTab';
import { AnalysesTab } from '../readings/AnalysesTab';
import { ReviewTab } from '../review/ReviewTab';
import { SettingsTab } from '../settings/SettingsTab';
import { Drawer } from './Drawer';
import { Sidebar } from './Sidebar';
import { SECTIONS } from './sections';
import { TopBar } from './TopBar';
import { useReviewCounts } from './useReviewCounts';

/**
 * Sets both the chosen key and the first custom range, so the two agree at the start.
 */
const FIRST_PERIOD = 'd30';

interface AdminShellProps {
  admin: AdminUser;
  onAdminChanged: (admin: AdminUser) => void;
  onSignOut: () => void;
}

export function AdminShell({ admin, onAdminChanged, onSignOut }: AdminShellProps) {
  const t = useT();
  const wide = useWideLayout();
  // Adds the bottom inset of the device, so that the end of the content can scroll clear of the
  // system bar.
  const paddingBottom = useSafeAreaInsets().bottom + space.xl;
  const [place, setPlace] = useState(FIRST_PLACE);
  const [periodKey, setPeriodKey] = useState<PeriodKey>(FIRST_PERIOD);
  // Gives the custom period a valid range before anyone has picked one. The function form works it
  // out on the first render only.
  const [customPeriod, setCustomPeriod] = useState(() => periodFor(FIRST_PERIOD));
  const today = parseLocalDate(useToday());
  // A preset is worked out again from today, so it moves along when the date changes. A custom
  // range stays exactly as picked.
  const period = periodKey === 'custom' ? customPeriod : periodFor(periodKey, today);
  const [drawerOpen, setDrawerOpen] = useState(false);
  const [passwordSaved, setPasswordSaved] = useState(false);
  const counts = useReviewCounts();
  const { section } = place;
  // Going back takes one step at a time: from an open person to the list, and from there to home.
  // On home the handler is off.
  useCloseOnBack(section !== 'home', () => (place.personId ? openPerson(null) : chooseSection('home')));

  // Also closes the drawer, since the choice may come from there, and drops the password banner,
  // which belongs to the visit just left.
  function chooseSection(chosen: AdminSection) {
    setPlace(toSection(place, chosen));
    setDrawerOpen(false);
    setPasswordSaved(false);
  }

  // Null closes the open person.
  function openPerson(id: string | null) {
    setPlace(toPerson(place, id));
  }

  // Hands the changed admin up and raises the banner, which sits above the tab and so remains
  // after the password dialog has gone.
  function keepPassword(changed: AdminUser) {
    onAdminChanged(changed);
    setPasswordSaved(true);
  }

  function tab() {
    switch (section) {
      case 'home':
        return (
          <HomeTab period={period} onOpenPerson={openPerson} onOpen={(item) => setPlace(toWaiting(place, item))} />
        );
      case 'people':
        // The open person is controlled from here and not by the tab, which lets the home tab and
        // the back handler change it as well.
        return <PeopleTab period={period} openId={place.personId} onOpen={openPerson} />;
      case 'analyses':
        // A new counter gives a new key, so React mounts the tab afresh and its state begins from
        // startWith. Without it, a tab already on screen would keep its earlier state.
        return (
          <AnalysesTab key={place.analysesStart.counter} period={period} startWith={place.analysesStart.outcome} />
        );
      case 'review':
        // Works with a counter in the same way, so the tab can be sent to another list even while
        // it is open.
        return <ReviewTab key={place.reviewStart.counter} startWith={place.reviewStart.list} counts={counts} />;
      case 'settings':
        return <SettingsTab me={admin} onPassword={keepPassword} />;
    }
  }

  // One element serves both the side column and the drawer, of which at most one is on screen.
  const sidebar = (
    <Sidebar
      admin={admin}
      section={section}
      reviewCount={counts.pending}
      onSection={chooseSection}
      onSignOut={onSignOut}
    />
  );
  // Shared by the top bar and the scrolled content, so that their edges line up.
  const column = [styles.column, { paddingHorizontal: wide ? space.lg : space.md }];

  return (
    <Screen immersive>
      <View style={styles.frame}>
        {wide ? <View style={styles.side}>{sidebar}</View> : null}
        <View role="main" style={styles.main}>
          <View style={rule}>
            <View style={column}>
              <TopBar title={t[SECTIONS[section].title]} onMenu={wide ? undefined : () => setDrawerOpen(true)}>
                {SECTIONS[section].hasPeriod ? (
                  <PeriodPicker
                    value={periodKey}
                    period={period}
                    onChange={(key, range) => {
                      // The range is stored along with every key, but is read only while the key
                      // is "custom".
                      setPeriodKey(key);
                      setCustomPeriod(range);
                    }}
                  />
                ) : null}
              </TopBar>
            </View>
          </View>
          {/* Each section, and each person, starts at the top. */}
          <ScrollView
            key={place.personId ?? section}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[column, styles.content, { paddingBottom }]}
          >
            {passwordSaved ? <Banner>{t.admPasswordSaved}</Banner> : null}
            {tab()}
          </ScrollView>
        </View>
      </View>
      {drawerOpen && !wide ? <Drawer onClose={() => setDrawerOpen(false)}>{sidebar}</Drawer> : null}
    </Screen>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: 'row' },
  side: { width: layout.sidebar },
  main: { flex: 1, minWidth: 0 },
  column: centredColumn(1180),
  content: { gap: space.md, paddingTop: space.md },
});
