import type { ReactNode } from 'react';
import { useSettings } from '@/state/settings';
import { FormPage } from '@/ui/page/FormPage';

interface PlanPageProps {
  children: ReactNode;
}

/** A form starts from the stored values, and a page opened by its address can be drawn before they have loaded. */
export function PlanPage({ children }: PlanPageProps) {
  const loaded = useSettings.useHasLoaded();
  return <FormPage>{loaded ? children : null}</FormPage>;
}
