import * as v from 'valibot';
import { defaultUiLocale } from '@/i18n/defaultLocale';
import { parseUiLocale, type UiLocale } from '@/i18n/locale';
import { type AvoidKey, parseAvoid } from '@/lib/catalog/quality/avoid';
import { type CareKey, parseCare } from '@/lib/catalog/quality/care';
import { changedEntries, type SettingStamps, stamped } from '@/lib/cloud/syncedSettings';
import { instantOf } from '@/lib/time/instant';
import { parseChains } from './chains';
import { type Household, parseHousehold } from './household';
import { DEFAULT_PROFILE, type Profile, parseProfile } from './profile';
import { type ProgressPhoto, parseProgressPhotos } from './progressPhotos';
import { parseBaskets, type SavedBasket } from './savedBasket';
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
  /** When the settings were last changed on this device. Moving it starts a push. */
  settingsUpdatedAt: string | null;
  settingStamps: SettingStamps;
  /** The entries that the cloud is not known to hold as they are here. */
  unsentSettings: string[];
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

export const NEVER_CHANGED = { settingsUpdatedAt: null, settingStamps: {}, unsentSettings: [] };

export const DEFAULT_SETTINGS: SettingsState = {
  ...DEFAULT_PERSONAL_SETTINGS,
  uiLocale: defaultUiLocale(),
  themePref: 'system',
  ...NEVER_CHANGED,
  tabBar: BAR_TABS,
  celebratedGoal: null,
};

const Stamps = v.object({ settingStamps: v.record(v.string(), v.number()), unsentSettings: v.array(v.string()) });

/**
 * An earlier version kept one stamp for all the settings, and no note of what it had sent. A default does not get that
 * stamp: it would erase a goal or a household that this device had yet to hear of.
 */
function parseStamps(stored: Record<string, unknown>): Partial<SettingsState> {
  const parsed = v.safeParse(Stamps, stored);
  if (parsed.success) return parsed.output;
  if (typeof stored.settingsUpdatedAt !== 'string') return {};
  const stamp = instantOf(stored.settingsUpdatedAt);
  const settingStamps = stamped(changedEntries(DEFAULT_PERSONAL_SETTINGS, stored), () => stamp);
  return { settingStamps, unsentSettings: Object.keys(settingStamps) };
}

/** Leaves out the profile fields, language, theme and stamps that the record lacks, so that they keep their values. */
export function parseSettings(stored: Record<string, unknown>): Partial<SettingsState> {
  const uiLocale = parseUiLocale(stored.uiLocale);
  const themePref = parseThemePref(stored.themePref);
  const { settingsUpdatedAt, celebratedGoal } = stored;
  return {
    ...parseProfile(stored),
    ...(uiLocale && { uiLocale }),
    ...(themePref && { themePref }),
    ...(typeof settingsUpdatedAt === 'string' && { settingsUpdatedAt }),
    ...parseStamps(stored),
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
