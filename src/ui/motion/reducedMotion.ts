/*
 * Asks the system whether to reduce motion, once as a promise and once as a hook built on it.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

export function prefersReducedMotion(): Promise<boolean> {
  // A failed query counts as no preference.
  return AccessibilityInfo.isReduceMotionEnabled().catch(() => false);
}

/** False until the system has answered. */
export function useReducedMotion(): boolean {
  const [reduced, setReduced] = useState(false);
  useEffect(() => {
    void prefersReducedMotion().then((answer) => answer && setReduced(true));
  }, []);
  return reduced;
}
