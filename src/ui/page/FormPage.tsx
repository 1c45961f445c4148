import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';
import { PageScroll } from './PageScroll';
import { Screen } from './Screen';
import { usePagePad } from './usePagePad';

interface FormPageProps {
  ref?: Ref<ScrollView>;
  children: ReactNode;
}

/** One column under the stack's header. Its buttons answer while the keyboard is open. */
export function FormPage({ ref, children }: FormPageProps) {
  const pad = usePagePad(0, undefined, { column: true });
  return (
    <Screen>
      <PageScroll ref={ref} contentContainerStyle={pad} keyboardShouldPersistTaps="handled">
        {children}
      </PageScroll>
    </Screen>
  );
}
