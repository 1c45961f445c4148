import type { ComponentProps } from 'react';
import { useSettings } from '@/state/settings';
import { FormPage } from '@/ui/page/FormPage';

/** A form starts from the stored values, and a page opened by its address can be drawn before they have loaded. */
export function PlanPage({ ref, children }: ComponentProps<typeof FormPage>) {
  const loaded = useSettings.useHasLoaded();
  return <FormPage ref={ref}>{loaded ? children : null}</FormPage>;
}
