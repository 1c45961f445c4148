/*
 * Maps each admin section to its title key, its icon and a flag for whether it has a period.
 */
import type { TextKey } from '@/i18n/strings';
import type { AdminSection } from '@/lib/admin/place';
import type { IconName } from '@/ui/icon/Icon';

/**
 * The Record type makes the compiler demand an entry here for every member of AdminSection.
 */
export const SECTIONS: Record<AdminSection, { title: TextKey; icon: IconName; hasPeriod: boolean }> = {
  home: { title: 'admTabHome', icon: 'home-outline', hasPeriod: true },
  people: { title: 'admTabPeople', icon: 'people-outline', hasPeriod: true },
  analyses: { title: 'admTabAnalyses', icon: 'camera-outline', hasPeriod: true },
  review: { title: 'admTabReview', icon: 'checkmark-done-outline', hasPeriod: false },
  settings: { title: 'admTabSettings', icon: 'settings-outline', hasPeriod: false },
};
