import type { MiddlewareHandler } from 'hono';
import { secureHeaders } from 'hono/secure-headers';
import type { Settings } from '../settings';

const SELF = "'self'";
const NONE = "'none'";
/** Photos and voice clips pass through the page as `blob:` and `data:` addresses, and are read back with `fetch`. */
const OWN_MEDIA = [SELF, 'blob:', 'data:'];

const CONTENT_POLICY = {
  defaultSrc: [SELF],
  // SQLite and the barcode reader are WebAssembly.
  scriptSrc: [SELF, "'wasm-unsafe-eval'"],
  workerSrc: [SELF, 'blob:'],
  // React Native for the web writes its styles into the page.
  styleSrc: [SELF, "'unsafe-inline'"],
  imgSrc: OWN_MEDIA,
  mediaSrc: OWN_MEDIA,
  connectSrc: OWN_MEDIA,
  objectSrc: [NONE],
  baseUri: [NONE],
  formAction: [SELF],
  frameAncestors: [NONE],
};

export function securityHeaders({ WEB_DEV_SERVER }: Settings): MiddlewareHandler {
  return secureHeaders({
    // Hot reload evaluates the code that it receives, which the policy forbids.
    ...(WEB_DEV_SERVER ? {} : { contentSecurityPolicy: CONTENT_POLICY }),
    permissionsPolicy: { camera: ['self'], microphone: ['self'], geolocation: [] },
    strictTransportSecurity: 'max-age=15552000',
    xFrameOptions: 'DENY',
  });
}
