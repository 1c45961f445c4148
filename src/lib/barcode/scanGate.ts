export const SCAN_HOLD_MS = 2500;

export interface ScanGate {
  accept(code: string, now: number): boolean;
  reset(): void;
}

/** Keeps a barcode that is held in front of the camera from counting again and again. */
export function createScanGate(holdMs = SCAN_HOLD_MS): ScanGate {
  let last: { code: string; at: number } | null = null;
  return {
    accept(code, now) {
      if (last?.code === code && now - last.at < holdMs) return false;
      last = { code, at: now };
      return true;
    },
    reset() {
      last = null;
    },
  };
}
