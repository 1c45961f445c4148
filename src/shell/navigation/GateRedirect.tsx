/*
 * Draws nothing; after a render that changes the right to the diary or the first path segment, it
 * replaces the route with the one `gateTarget` names, and stays put on null.
 */
import { router, useSegments } from 'expo-router';
import { useEffect } from 'react';
import { gateTarget } from './gate';

interface GateRedirectProps {
  canUseDiary: boolean;
}

export function GateRedirect({ canUseDiary }: GateRedirectProps) {
  const [first] = useSegments();

  useEffect(() => {
    const target = gateTarget(canUseDiary, first);
    if (target) router.replace(target);
  }, [canUseDiary, first]);

  return null;
}
