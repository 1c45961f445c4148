import { defaultUiLocale } from '@/i18n/defaultLocale';
import { parseUiLocale, type UiLocale } from '@/i18n/locale';
import { type AvoidKey, parseAvoid } from '@/lib/catalog/quality/preferences/avoid';
import { type CareKey, parseCare } from '@/lib/catalog/quality/preferences/care';
import { type Household, parseHousehold } from '@/lib/household/household';
import { parseChains } from '@/lib/prices/basket/chains';
import { parseBaskets, type SavedBasket } from '@/lib/prices/basket/savedBasket';
import { DEFAULT_PROFILE, type Profile, parseProfile } from './profile';
import { type ProgressPhoto, parseProgressPhotos } from './progressPhotos';
import { parseSnapshots, type Snapshot } from './snapshots';
import { BAR_TABS, parseTabBar, type Tab } from './tabBar';
import { parseThemePref, type ThemePref } from './themePref';

/** What belongs to the person, and goes when they leave the device or reset everything. */
interface PersonalSettings extends Profile {
  snapshots: Snapshot[];
  progressPhotos: ProgressPhoto[];
  /** The chains that the user shops at. None means every chain. */
  chains: string[];
  household: Household | null;
  baskets: SavedBasket[];
  scoreCare: CareKey[];
  avoid: AvoidKey[];
}

export interface SettingsState extends PersonalSettings {
  uiLocale: UiLocale;
  themePref: ThemePref;
  /** When the synced settings last changed. Moving it starts a push. */
  settingsUpdatedAt: string | null;
  tabBar: readonly Tab[];
  /** Names the last reached goal that was celebrated, so that it is celebrated once. */
  celebratedGoal: string | null;
}

export const DEFAULT_PERSONAL_SETTINGS: PersonalSettings = {
  ...DEFAULT_PROFILE,
  snapshots: [],
  progressPhotos: [],
  chains: [],
  household: null,
  baskets: [],
  scoreCare: [],
  avoid: [],
};

export const DEFAULT_SETTINGS: SettingsState = {
  ...DEFAULT_PERSONAL_SETTINGS,
  uiLocale: defaultUiLocale(),
  themePref: 'system',
  settingsUpdatedAt: null,
  tabBar: BAR_TABS,
  celebratedGoal: null,
};

/** Leaves out the profile fields, language, theme and stamp that the record lacks, so that they keep their values. */
export function parseSettings(stored: Record<string, unknown>): Partial<SettingsState> {
  const uiLocale = parseUiLocale(stored.uiLocale);
  const themePref = parseThemePref(stored.themePref);
  const { settingsUpdatedAt, celebratedGoal } = stored;
  return {
    ...parseProfile(stored),
    ...(uiLocale && { uiLocale }),
    ...(themePref && { themePref }),
    ...(typeof settingsUpdatedAt === 'string' && { settingsUpdatedAt }),
    snapshots: parseSnapshots(stored.snapshots),
    progressPhotos: parseProgressPhotos(stored.progressPhotos),
    chains: parseChains(stored.chains),
    household: parseHousehold(stored.household),
    baskets: parseBaskets(stored.baskets),
    scoreCare: parseCare(stored.scoreCare),
    avoid: parseAvoid(stored.avoid),
    tabBar: parseTabBar(stored.tabBar),
    celebratedGoal: typeof celebratedGoal === 'string' ? celebratedGoal : null,
  };
}
