import { useEffect, useState } from 'react';
import { restartApp } from '@/platform/launch/restartApp';
import { type BootState, boot } from './boot';

export function useBoot() {
  const [state, setState] = useState<BootState>({ phase: 'opening' });
  useEffect(() => void boot(setState), []);
  // A stalled opening may still end, so a second one must not run beside it.
  return { state, retry: state.phase === 'stalled' ? restartApp : () => void boot(setState) };
}
