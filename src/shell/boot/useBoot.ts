import { useEffect, useState } from 'react';
import { type BootState, boot } from './boot';

export function useBoot() {
  const [state, setState] = useState<BootState>({ phase: 'opening' });
  useEffect(() => void boot(setState), []);
  return { state, retry: () => void boot(setState) };
}
