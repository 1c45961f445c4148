import type { UiLocale } from '@/i18n/locale';
import { stringsFor } from '@/i18n/strings';
import { isRecord } from '@/lib/values/json';

const DENIAL = /notallowed|permission|denied|securityerror|notreadable/i;

/** What to tell the user when the camera or the photo library fails. */
export function webCameraErrorMessage(error: unknown, locale: UiLocale): string {
  const t = stringsFor(locale);
  const said = isRecord(error) ? `${error.name} ${error.message}` : String(error);
  return DENIAL.test(said) ? t.cameraDenied : t.cameraOpenFail;
}
