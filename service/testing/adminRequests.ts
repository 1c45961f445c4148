/*
 * Holds well-formed requests to the console's endpoints as plain data, each with the access it
 * needs; nothing here sends them. `SAMPLE_REQUESTS` spreads this array in after its own rows, so
 * one walk covers both. A route has several rows where its input takes several shapes: login comes
 * with and without an email, and the routes that take an `action` have a row for each one sampled.
 * The constants below are shared between rows, so a value changed there changes every request that
 * uses it.
 */
import type { SampleRequest } from './sampleRequest';

/**
 * Rows use it in shorthand, so the constant's name is also the key that is sent. Renaming it would
 * change the requests, and the compiler would not object, since `body` is any object. The same
 * goes for `id` and `password`.
 */
const email = 'somebody@example.com';
/**
 * One id stands in for admins, analyses, proposals and people alike, sent as `id`, `user` or
 * `personId`. Nothing here creates a record that has it.
 */
const id = '3f2b8c1e-7a4d-4e6b-9c5f-1d2e3a4b5c6d';
/**
 * Spread into the barcode actions: `repoint` becomes `{ action, code, from: 'pk:1', to: 'pk:2' }`,
 * while `remove-gone` has no `to`.
 */
const link = { code: '5201234567894', from: 'pk:1' };
/**
 * Setup sends it twice, as `ownerPassword` and as `password`. The password change sends it as
 * `next`, beside a different text as `current`.
 */
const password = 'a long password';
/**
 * Rows with `query: period` all hold this same object, so whoever alters a value must copy the
 * query first, or the change shows up in the other rows. Rows that need more spread it into an
 * object of their own.
 */
const period = { from: '2025-03-01', to: '2025-03-31' };

/** The console's share of the sample requests. */
export const ADMIN_REQUESTS: SampleRequest[] = [
  { route: 'GET /api/admin/status', access: 'anyone' },
  { route: 'POST /api/admin/login', access: 'anyone', body: { email, password } },
  { route: 'POST /api/admin/login', access: 'anyone', body: { password } },
  { route: 'POST /api/admin/setup', access: 'anyone', body: { ownerPassword: password, name: 'Zoe', email, password } },
  { route: 'POST /api/admin/logout', access: 'anyone' },
  { route: 'GET /api/admin/me', access: 'admin' },
  { route: 'POST /api/admin/password', access: 'admin', body: { current: 'the old one', next: password } },

  { route: 'GET /api/stats/access', access: 'person' },
  { route: 'GET /api/stats', access: 'person', query: period },
  { route: 'GET /api/admin/home', access: 'admin', query: period },
  { route: 'GET /api/admin/activity', access: 'admin', query: period },

  { route: 'GET /api/admin/admins', access: 'admin' },
  { route: 'POST /api/admin/admins', access: 'admin', body: { action: 'create', name: 'Zoe', email } },
  { route: 'POST /api/admin/admins', access: 'admin', body: { action: 'reset', id } },
  { route: 'POST /api/admin/admins', access: 'admin', body: { action: 'disable', id } },
  { route: 'POST /api/admin/admins', access: 'admin', body: { action: 'enable', id } },
  { route: 'POST /api/admin/admins', access: 'admin', body: { action: 'delete', id } },

  { route: 'GET /api/admin/overview', access: 'admin', query: period },
  {
    route: 'GET /api/admin/analyses',
    access: 'admin',
    query: { ...period, kind: 'photo', outcome: 'failed', user: id, page: '1' },
  },
  { route: 'GET /api/admin/analysis-summary', access: 'admin', query: period },
  { route: 'GET /api/admin/analysis-media', access: 'admin', query: { id } },

  { route: 'GET /api/admin/proposals', access: 'admin', query: { list: 'pending', page: '1' } },
  { route: 'POST /api/admin/proposals', access: 'admin', body: { action: 'approve', id } },
  { route: 'POST /api/admin/proposals', access: 'admin', body: { action: 'seen', id } },
  { route: 'POST /api/admin/proposals', access: 'admin', body: { action: 'reject', id, reason: 'other' } },
  { route: 'GET /api/admin/label-photo', access: 'admin', query: { id, n: '0' } },
  { route: 'GET /api/admin/barcodes', access: 'admin' },
  { route: 'POST /api/admin/barcodes', access: 'admin', body: { action: 'repoint', ...link, to: 'pk:2' } },
  { route: 'POST /api/admin/barcodes', access: 'admin', body: { action: 'remove-gone', ...link } },

  { route: 'GET /api/admin/people', access: 'admin', query: { ...period, q: 'zoe', status: 'all', page: '1' } },
  { route: 'GET /api/admin/people', access: 'admin', query: { ...period, sort: 'name', dir: 'asc' } },
  { route: 'GET /api/admin/person', access: 'admin', query: { ...period, id } },
  { route: 'GET /api/admin/person-photos', access: 'admin', query: { id, page: '1' } },
  { route: 'GET /api/admin/person-photo', access: 'admin', query: { user: id, id: 'lunch' } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'create', name: 'Zoe', email } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'email', personId: id, email } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'trust', personId: id, trusted: true } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'inactivate', personId: id } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'reactivate', personId: id } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'delete', personId: id } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'invites' } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'invite', email, lang: 'el' } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'cancel-invite', email } },

  { route: 'POST /api/admin', access: 'admin', body: { action: 'domains' } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'save-domain', domain: 'a.gr', invitesPerPerson: 2 } },
  { route: 'POST /api/admin', access: 'admin', body: { action: 'remove-domain', domain: 'a.gr' } },
];
