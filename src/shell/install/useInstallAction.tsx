import { useState } from 'react';
import { InstallSheet } from './InstallSheet';
import { hasInstructions } from './route';
import { useInstall } from './useInstall';

/** `install` shows the browser's own prompt or, without one, the steps in `sheet`, which the caller draws. */
export function useInstallAction() {
  const route = useInstall((state) => state.route);
  const [showsSteps, setShowsSteps] = useState(false);

  if (!hasInstructions(route)) return { install: useInstall.getState().promptInstall, sheet: null };
  return {
    install: () => setShowsSteps(true),
    sheet: <InstallSheet route={route} visible={showsSteps} onClose={() => setShowsSteps(false)} />,
  };
}
