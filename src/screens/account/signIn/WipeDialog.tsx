/*
 * Puts the open wipe question to the user and loads the dialog's code only when there is one.
 * Either button settles the promise that the sign-in is waiting on.
 */
import { lazy, Suspense } from 'react';
import type { WipeQuestion } from './useEnterApp';

// The first script of the web app holds no dialog.
const UnsentDialog = lazy(async () => ({ default: (await import('../UnsentDialog')).UnsentDialog }));

export function WipeDialog({ question }: { question: WipeQuestion | null }) {
  if (!question) return null;
  const { step, unsent, answer } = question;
  return (
    <Suspense>
      <UnsentDialog step={step} visible unsent={unsent} onCancel={() => answer(false)} onConfirm={() => answer(true)} />
    </Suspense>
  );
}
