import { useEffect, useState } from 'react';
import { restartApp } from '@/platform/launch/restartApp';
import { type BootState, boot } from './boot';

export function useBoot() {
  const [state, setState] = useState<BootState>({ phase: 'opening' });
  useEffect(() => void boot(setState), []);
  // A stalled opening may still end, and what a tab loaded before it gave way is out of date.
  return { state, retry: state.phase === 'failed' ? () => void boot(setState) : restartApp };
}
