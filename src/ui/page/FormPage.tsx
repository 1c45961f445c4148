import type { ReactNode } from 'react';
import { PageScroll } from './PageScroll';
import { Screen } from './Screen';
import { usePagePad } from './usePagePad';

interface FormPageProps {
  children: ReactNode;
}

/** One column under the stack's header. Its buttons answer while the keyboard is open. */
export function FormPage({ children }: FormPageProps) {
  const pad = usePagePad(0, undefined, { column: true });
  return (
    <Screen>
      <PageScroll contentContainerStyle={pad} keyboardShouldPersistTaps="handled">
        {children}
      </PageScroll>
    </Screen>
  );
}
