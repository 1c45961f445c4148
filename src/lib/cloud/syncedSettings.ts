import { instantOf } from '@/lib/time/instant';
import { isFilledText, isRecord, itemsOf, sameJson } from '@/lib/values/json';
import { isOneOf, unique } from '@/lib/values/lists';
import { pick } from '@/lib/values/records';

// Settings are merged entry by entry, the same way on a device and in the service. An entry is one setting, named by
// its key, or one member of these lists, named "key/id".
const LISTS = ['snapshots', 'baskets'] as const;

/** The settings that travel with the diary. The others belong to one device. */
export const SYNCED_SETTINGS = [
  'cuisineRegion',
  'units',
  'activityLevel',
  'sex',
  'heightCm',
  'birthYear',
  'currentWeightKg',
  'currentBodyFatPct',
  'goalWeightKg',
  'goalBodyFatPct',
  'goalTargetDate',
  'goalDatedOn',
  'goalStartWeightKg',
  'goalStartDate',
  'maintenanceKcal',
  'uiLocale',
  'themePref',
  'snapshots',
  'chains',
  'household',
  'baskets',
  'scoreCare',
  'avoid',
] as const;
export type SyncedSetting = (typeof SYNCED_SETTINGS)[number];

/** Written by another device, perhaps by another version of the app: parse a value before using it. */
export type WireSettings = Partial<Record<SyncedSetting, unknown>>;

/** By entry, when it last changed, in milliseconds. A stamp without its entry says that the entry was removed. */
export type SettingStamps = Record<string, number>;

export interface StampedEntries {
  settings: WireSettings;
  settingStamps: SettingStamps;
}

function entriesOf(settings: WireSettings): Map<string, unknown> {
  return new Map(
    Object.entries(pick(settings, SYNCED_SETTINGS)).flatMap(([key, value]): [string, unknown][] => {
      if (!isOneOf(LISTS, key)) return [[key, value]];
      return itemsOf(value)
        .filter(isRecord)
        .map((member) => [`${key}/${member.id}`, member]);
    }),
  );
}

function settingsOf(entries: [name: string, value: unknown][]): WireSettings {
  const membersOf = (key: string) => entries.filter(([name]) => name.startsWith(`${key}/`)).map(([, member]) => member);
  const takenAt = (snapshot: unknown) =>
    isRecord(snapshot) && isFilledText(snapshot.asOf) ? instantOf(snapshot.asOf) : 0;
  return {
    ...Object.fromEntries(entries.filter(([name]) => isOneOf(SYNCED_SETTINGS, name))),
    snapshots: membersOf('snapshots').sort((a, b) => takenAt(b) - takenAt(a)),
    baskets: membersOf('baskets'),
  };
}

/** The entries that the patch adds, changes or removes. */
export function changedEntries(settings: WireSettings, patch: WireSettings): string[] {
  const patched = SYNCED_SETTINGS.filter((key) => key in patch);
  const [before, after] = [entriesOf(pick(settings, patched)), entriesOf(patch)];
  return unique([...before.keys(), ...after.keys()]).filter((name) => !sameJson(before.get(name), after.get(name)));
}

/** The entries that the patch adds or changes, but for the weigh-ins and baskets that were removed before. */
export function writtenEntries({ settings, settingStamps }: StampedEntries, patch: WireSettings): string[] {
  const [held, offered] = [entriesOf(settings), entriesOf(patch)];
  const wasRemoved = (name: string) => !isOneOf(SYNCED_SETTINGS, name) && name in settingStamps && !held.has(name);
  return changedEntries(settings, patch).filter((name) => offered.has(name) && !wasRemoved(name));
}

export function stamped(names: Iterable<string>, stampOf: (name: string) => number): SettingStamps {
  return Object.fromEntries([...names].map((name) => [name, stampOf(name)]));
}

/** For settings that were kept under one stamp. */
export function stampedAlike(settings: WireSettings, stamp: number): SettingStamps {
  return stamped(entriesOf(settings).keys(), () => stamp);
}

/** The entries that `those` lack, or hold in an older version. */
export function laterEntries(these: SettingStamps, those: SettingStamps): string[] {
  return Object.entries(these)
    .filter(([name, stamp]) => stamp > (those[name] ?? -1))
    .map(([name]) => name);
}

export function onlyEntries({ settings, settingStamps }: StampedEntries, names: string[]): StampedEntries {
  const wanted = new Set(names);
  return {
    settings: settingsOf([...entriesOf(settings)].filter(([name]) => wanted.has(name))),
    settingStamps: pick(settingStamps, names),
  };
}

/** The later version of every entry. A tie goes to the cloud, so that all devices settle on the same. */
export function mergeEntries(cloud: StampedEntries, device: StampedEntries): StampedEntries {
  const later = laterEntries(device.settingStamps, cloud.settingStamps);
  const [entries, offered] = [entriesOf(cloud.settings), entriesOf(device.settings)];
  for (const name of later) {
    if (offered.has(name)) entries.set(name, offered.get(name));
    else entries.delete(name);
  }
  return {
    settings: settingsOf([...entries]),
    settingStamps: { ...cloud.settingStamps, ...pick(device.settingStamps, later) },
  };
}
