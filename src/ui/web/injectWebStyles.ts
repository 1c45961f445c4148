import { setUpPage } from '@/platform/page/page';
import { appShellCss } from './appShellCss';
import { FONT_FACE_CSS } from './fontFaceCss';
import { themeCss } from './themeCss';

/** Gives the browser page the app's fonts, colours and touch behaviour. Call it before the first render. */
export function injectWebStyles(): void {
  setUpPage(FONT_FACE_CSS + themeCss + appShellCss);
}
