/*
 * Lists the tabs in the bar first and the hidden ones after them, one row each. A row gets the
 * whole bar and the store's setter, so its change goes into the settings and comes back as a new
 * list of rows.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useSettings } from '@/state/settings';
import { hiddenTabs } from '@/state/stored/tabBar';
import { Card } from '@/ui/page/Card';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { TabRow } from './tabBar/TabRow';

export function TabBarScreen() {
  const t = useT();
  // Hidden tabs aren't read from the settings but worked out from this list.
  const bar = useSettings((settings) => settings.tabBar);
  const setTabBar = useSettings((settings) => settings.setTabBar);

  return (
    <FormPage>
      <Card style={styles.card}>
        <Muted style={styles.hint}>{t.tabBarHint}</Muted>
        {[...bar, ...hiddenTabs(bar)].map((tab) => (
          <TabRow key={tab} tab={tab} bar={bar} onChange={setTabBar} />
        ))}
      </Card>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: space.xs },
  hint: { marginBottom: space.sm },
});
