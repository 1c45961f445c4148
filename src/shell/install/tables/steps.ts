/*
 * Holds the steps for each route that has to be followed by hand, as icons with keys of translated
 * texts. InstallSheet draws them in array order and numbers them itself.
 */
import type { TextKey } from '@/i18n/strings';
import type { IconName } from '@/ui/icon/Icon';
import type { RouteByHand } from '../route';

interface Step {
  icon: IconName;
  /**
   * Has to be unique within a route, since InstallSheet uses it as the React key.
   */
  title: TextKey;
  hint?: TextKey;
}

/**
 * Apple's two routes differ only in the hint on where the share button is.
 */
function appleSteps(whereShareIs: TextKey): Step[] {
  return [
    { icon: 'share-outline', title: 'installStepShare', hint: whereShareIs },
    { icon: 'add-circle-outline', title: 'installStepAddHome', hint: 'installStepAddHomeHint' },
    { icon: 'checkmark-circle-outline', title: 'installStepAdd', hint: 'installStepAddHint' },
  ];
}

/**
 * The Record type makes a new route by hand fail to compile until it has steps.
 */
export const INSTALL_STEPS: Readonly<Record<RouteByHand, readonly Step[]>> = {
  'ios-safari': appleSteps('installStepShareSafariHint'),
  'ios-browser': appleSteps('installStepShareBrowserHint'),
  'android-menu': [
    { icon: 'ellipsis-vertical', title: 'installStepAndroidMenu', hint: 'installStepAndroidMenuHint' },
    { icon: 'add-circle-outline', title: 'installStepAndroidAdd' },
    { icon: 'checkmark-circle-outline', title: 'installStepAndroidConfirm' },
  ],
  'in-app': [
    { icon: 'open-outline', title: 'installStepOpenBrowser', hint: 'installStepOpenBrowserHint' },
    { icon: 'add-circle-outline', title: 'installStepThere' },
  ],
};
