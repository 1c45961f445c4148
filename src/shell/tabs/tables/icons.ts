/*
 * Gives each tab the icon for when it is focused, the one for when it is not, and the motion
 * between them. The Record type makes a new tab without an entry a compile error.
 */
import type { Tab } from '@/state/stored/tabBar';
import type { IconName } from '@/ui/icon/Icon';
import type { MotionName } from './motions';

export const ICONS: Readonly<Record<Tab, { on: IconName; off: IconName; motion: MotionName }>> = {
  index: { on: 'sunny', off: 'sunny-outline', motion: 'sunrise' },
  log: { on: 'journal', off: 'journal-outline', motion: 'pageTurn' },
  ideas: { on: 'restaurant', off: 'restaurant-outline', motion: 'lidLift' },
  progress: { on: 'stats-chart', off: 'stats-chart-outline', motion: 'barsGrow' },
  shop: { on: 'pricetags', off: 'pricetags-outline', motion: 'tagSwing' },
  settings: { on: 'settings', off: 'settings-outline', motion: 'gearTurn' },
};
