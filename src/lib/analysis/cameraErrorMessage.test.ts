/*
 * Feeds thrown values of different shapes, from a DOMException to a bare string and undefined, to
 * the wording function and expects one of two Greek messages: denied or failed to open.
 */
import { expect, test } from 'vitest';
import { EL } from '@/i18n/strings';
import { webCameraErrorMessage } from './cameraErrorMessage';

test.each([
  [new DOMException('', 'NotAllowedError'), EL.cameraDenied],
  [new Error('Missing camera PERMISSION'), EL.cameraDenied],
  [{ name: 'NotReadableError' }, EL.cameraDenied],
  [new Error('Camera is busy'), EL.cameraOpenFail],
  ['no camera today', EL.cameraOpenFail],
  [undefined, EL.cameraOpenFail],
])('the failure %o is worded for the user', (failure, text) => {
  expect(webCameraErrorMessage(failure, 'el')).toBe(text);
});
