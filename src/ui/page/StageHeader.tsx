import { Stack } from 'expo-router';
import { useMemo } from 'react';

interface StageHeaderProps {
  title: string;
  /** A camera takes the whole screen. */
  hidden: boolean;
}

/** Sets the stack's header for a screen that goes through several stages. */
export function StageHeader({ title, hidden }: StageHeaderProps) {
  // New options redraw the whole navigator, which no keystroke should do.
  const options = useMemo(() => ({ title, headerShown: !hidden }), [title, hidden]);
  return <Stack.Screen options={options} />;
}
