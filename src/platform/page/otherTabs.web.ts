import { browserStorage } from '../storage/browser/pageStorage';
import type { OtherTabs } from './otherTabs.port';

/** A change of it is reported to every tab but the one that made it. */
const ASKED_KEY = 'velmaris.diary.asked';

export const otherTabs: OtherTabs = {
  ask: () => void browserStorage.set(ASKED_KEY, String(Math.random())),
  onAsked: (listener) => addEventListener('storage', ({ key }) => key === ASKED_KEY && listener()),
};
