import { create } from 'zustand';
import { MINUTE_MS } from '@/lib/time/instant';

const USABLE_MS = 10 * MINUTE_MS;

export interface PackShot {
  code: string;
  /** A JPEG data URL. */
  data: string;
  /** Names the service's reading of this photo. */
  token: string | null;
  at: number;
}

interface PackShotStore {
  shot: PackShot | null;
  keep(shot: Omit<PackShot, 'at'>): void;
  /** The shot, if it was taken for this code and lately. */
  peek(code: string, now?: number): PackShot | null;
  clear(): void;
}

/** The last photo of a pack's front, which goes with what is proposed for its barcode next. */
export const usePackShot = create<PackShotStore>((set, get) => ({
  shot: null,
  keep: (shot) => set({ shot: { ...shot, at: Date.now() } }),
  peek(code, now = Date.now()) {
    const { shot } = get();
    return shot?.code === code && now - shot.at < USABLE_MS ? shot : null;
  },
  clear: () => set({ shot: null }),
}));
