import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/input/keyboard';

/** The height of the on-screen keyboard while it is shown, else 0. */
export function useKeyboardCover(): number {
  const [cover, setCover] = useState(0);
  useEffect(() => keyboard.watch((frame) => setCover(frame?.height ?? 0)), []);
  return cover;
}
