/*
 * Gathers sample requests for the whole service into one array: the rows written here first, then
 * the console's. The array is built once, on import, and needs neither a service nor a database.
 * Larger bodies come from the builders for meals and proposals, and a row then overrides what a
 * builder leaves blank. `linkProposal(code, 'pk:1')`, for example, returns `pack: null`, and its
 * row puts `id` there, so that the field holds a value that can be spoiled. Such overrides must
 * follow the spread, or the builder's blank would win.
 */
import { ADMIN_REQUESTS } from './adminRequests';
import { labelProposal, linkProposal, shelfProposal } from './proposals';
import { aJpeg, dataUrlOf, mealOf, pushOf } from './records';
import type { SampleRequest } from './sampleRequest';

/**
 * An ISO time in UTC, within the month that the sync query names, `2025-03`. It dates the event
 * and the settings, and the feedback row also sends it as the app's `version`.
 */
const AT = '2025-03-14T11:30:00.000Z';
/**
 * Sent in shorthand, so the name is the key in the body. It is declared apart from the console's
 * constant of the same name, and changing one leaves the other as it was.
 */
const email = 'somebody@example.com';
/**
 * A barcode whose last digit is a correct EAN-13 check digit: 5+0+2+4+6+8 is 25, three times
 * 2+1+3+5+7+9 is 81, and 106 needs 4 to reach a multiple of ten. Another number should keep to
 * that rule to stay well-formed. The `code` of the `verify` row is a sign-in code and has nothing
 * to do with this one.
 */
const code = '5201234567894';
/**
 * Shaped as a UUID, and used for `pack`, `reading` and the ids of proposals. The query of `mine`
 * takes it as a bare string, because query values are strings, while the body of `seen` takes it
 * in an array. Meals go by short names such as `lunch` instead.
 */
const id = '3f2b8c1e-7a4d-4e6b-9c5f-1d2e3a4b5c6d';
/**
 * Built once and shared by all rows with a photo, which keeps them small: 64 bytes become 88
 * characters of base64 after the prefix. Between its first and last bytes there is only filler, so
 * it can't be decoded into an image.
 */
const picture = dataUrlOf(aJpeg());

/** Every route under `/api` needs a row, and one for each of its actions. */
export const SAMPLE_REQUESTS: SampleRequest[] = [
  { route: 'GET /api/health', access: 'anyone' },
  { route: 'GET /api/auth', access: 'person' },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'send', email, lang: 'el' } },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'verify', email, code: '123456' } },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'signup', signup: 'ticket', name: 'Nikos' } },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'invite', token: 'token' } },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'join', token: 'token', name: 'Nikos' } },
  { route: 'POST /api/auth', access: 'anyone', body: { action: 'signout' } },

  { route: 'GET /api/account', access: 'person' },
  { route: 'POST /api/account', access: 'person', body: { action: 'rename', name: 'Nikos' } },
  { route: 'POST /api/account', access: 'person', body: { action: 'reset' } },
  { route: 'POST /api/account', access: 'person', body: { action: 'invites' } },
  { route: 'POST /api/account', access: 'person', body: { action: 'invite', email, lang: 'el' } },
  { route: 'POST /api/account', access: 'person', body: { action: 'cancel-invite', email } },
  { route: 'DELETE /api/account', access: 'person' },

  { route: 'GET /api/sync', access: 'person', query: { months: '2025-03' } },
  { route: 'PUT /api/sync', access: 'person', body: pushOf(mealOf('lunch', ['rice'])) },
  {
    route: 'PUT /api/sync',
    access: 'person',
    body: { months: {}, settings: { units: 'metric', heightCm: 170, avoid: ['pork'] }, settingsUpdatedAt: AT },
  },

  { route: 'GET /api/photo', access: 'person', query: { id: 'lunch' } },
  { route: 'PUT /api/photo', access: 'person', body: { id: 'lunch', dataUrl: picture } },

  {
    route: 'POST /api/events',
    access: 'anyone',
    body: {
      device: 'd',
      platform: 'web',
      appVersion: '1',
      events: [{ name: 'search', at: AT, props: { query: 'x' } }],
    },
  },
  { route: 'POST /api/activity', access: 'person' },
  {
    route: 'POST /api/feedback',
    access: 'person',
    body: { text: 'Lovely', image: picture, app: { platform: 'web', shell: 'browser', version: AT } },
  },

  { route: 'GET /api/catalog/products', access: 'anyone' },
  { route: 'GET /api/prices/product', access: 'anyone', query: { id: 'feta' } },
  { route: 'GET /api/prices/history', access: 'anyone', query: { days: '365', retailer: 'bazaar', ids: 'feta,milk' } },
  { route: 'GET /api/prices/match', access: 'anyone', query: { barcode: '9520000000011' } },
  { route: 'GET /api/prices/image', access: 'anyone', query: { id: 'feta', size: 'large' } },
  { route: 'GET /api/prices/label', access: 'anyone', query: { id: 'feta' } },
  // A chain without a web shop, because the walk would follow a redirect out to a real one.
  { route: 'GET /api/prices/link', access: 'anyone', query: { id: 'feta', chain: 'synka' } },

  { route: 'GET /api/analyze', access: 'person' },
  { route: 'POST /api/analyze', access: 'person', body: { mealId: 'm', photoDataUrl: picture, hint: 'lamb' } },
  { route: 'POST /api/analyze', access: 'person', body: { mealId: 'm', description: 'feta', promptVersion: '1' } },
  {
    route: 'POST /api/analyze',
    access: 'person',
    body: { mealId: 'm', amend: { dishName: 'Lunch', items: [{ name: 'Rice', grams: 180 }], note: 'no rice' } },
  },
  { route: 'POST /api/transcribe', access: 'person', body: { audio: 'AAAA', mime: 'audio/aac', purpose: 'search' } },

  { route: 'GET /api/off-search', access: 'person', query: { barcode: code, retry: '1' } },
  { route: 'GET /api/off-search', access: 'person', query: { q: 'feta' } },
  { route: 'POST /api/labels/read', access: 'person', body: { photos: [picture], code, target: 'pk:1', lang: 'el' } },
  { route: 'POST /api/labels/pack', access: 'person', body: { photos: [picture], code, lang: 'el' } },

  { route: 'GET /api/barcodes', access: 'person', query: { code } },
  { route: 'POST /api/proposals', access: 'person', body: { ...linkProposal(code, 'pk:1'), pack: id } },
  { route: 'POST /api/proposals', access: 'person', body: { ...labelProposal(code), photos: [picture], reading: id } },
  { route: 'POST /api/proposals', access: 'person', body: shelfProposal('1') },
  { route: 'POST /api/proposals/withdraw', access: 'person', body: { code } },
  { route: 'GET /api/proposals/mine', access: 'person', query: { ids: id } },
  { route: 'POST /api/proposals/seen', access: 'person', body: { ids: [id] } },

  ...ADMIN_REQUESTS,
];
