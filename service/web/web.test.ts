/*
 * Serves a small built site from the service and checks pages, caching, the country cookie and the
 * development proxy. The files are written once the service runs, into the web folder that its
 * settings name. The last test starts a second service that points at a small server in Metro's
 * place, which echoes the origin and path it was asked with.
 */
import { once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { afterAll, expect, onTestFinished, test } from 'vitest';
import { startTestService } from '../testing/service';

const service = await startTestService({ COUNTRY_HEADER: 'X-Country' });
afterAll(service.close);

const PAGE = '<!doctype html>';
/**
 * Sixteen times 0f makes the 32 hex digits by which the routes know a hashed name.
 */
const SCRIPT = `/entry-${'0f'.repeat(16)}.js`;
const { WEB_DIR } = service.services.settings;
writeFileSync(join(WEB_DIR, 'index.html'), PAGE);
writeFileSync(join(WEB_DIR, 'sw.js'), 'self;');
writeFileSync(join(WEB_DIR, SCRIPT), 'void 0;'.repeat(1000));
// Lies beside the web folder, as the target of the paths below that climb out of it.
writeFileSync(join(WEB_DIR, '..', 'secret.txt'), 'secret');

const get = (path: string, headers = {}) => service.visitor.fetch(path, { headers });

// The last path looks like a file with the extension .5l; it is the page because the request
// accepts HTML.
test.each(['/', '/meal/7', '/join?invite=a.b', '/price/1.5l'])('%s is the page, under the policy', async (path) => {
  const reply = await get(path, { Accept: 'text/html' });
  expect(await reply.text()).toBe(PAGE);
  expect(reply.headers.get('Cache-Control')).toBe('no-cache');
  expect(reply.headers.get('Content-Security-Policy')).toContain("script-src 'self' 'wasm-unsafe-eval';");
});

test('a hashed file is compressed and cached for good; any other is revalidated', async () => {
  expect(Object.fromEntries((await get(SCRIPT)).headers)).toMatchObject({
    'content-encoding': 'gzip',
    'cache-control': expect.stringContaining('immutable'),
  });
  const { headers } = await get('/sw.js');
  expect(headers.get('Cache-Control')).toBe('no-cache');
  // The tag from the first reply comes back, and the unchanged file needs no body.
  expect((await get('/sw.js', { 'If-None-Match': headers.get('ETag') })).status).toBe(304);
});

// The old script has a well-formed hash but no file: it must get neither the page nor the
// year-long caching of a hashed name.
test.each([SCRIPT.replace('entry', 'old'), '/icon.png', '/..%2fsecret.txt', '/%2e%2e%5csecret.txt', '/a%00.js'])(
  '%s is not found, and that is not cached',
  async (path) => {
    const { status, headers } = await get(path);
    expect([status, headers.get('Cache-Control')]).toEqual([404, 'no-cache']);
  },
);

// Two letters in the configured header are upper-cased and kept; a longer value, another header or
// a script gives no cookie.
test.each([
  ['/', { 'X-Country': 'gr' }, 'vm_country=GR; Path=/; SameSite=Lax'],
  ['/', { 'X-Country': 'GR; Domain=evil.example' }, null],
  ['/', { 'CF-IPCountry': 'GR' }, null],
  [SCRIPT, { 'X-Country': 'GR' }, null],
])('the country cookie for %s with %j is %s', async (path, headers, cookie) => {
  expect((await get(path, headers)).headers.get('Set-Cookie')).toBe(cookie);
});

test('in development, pages and sockets come from Metro, which takes only our pages for its own', async () => {
  const metro = createServer((asked, reply) => reply.end(`${asked.headers.origin} ${asked.url}`));
  metro.on('upgrade', ({ headers, url }, socket) => {
    socket.end(
      `HTTP/1.1 101 OK\r\nConnection: Upgrade\r\nUpgrade: websocket\r\nX-Asked: ${headers.origin} ${url}\r\n\r\n`,
    );
  });
  await once(metro.listen(0, '127.0.0.1'), 'listening');
  const metroOrigin = `http://127.0.0.1:${(metro.address() as AddressInfo).port}`;
  const dev = await startTestService({ WEB_DEV_SERVER: metroOrigin });
  onTestFinished(() => dev.close().then(() => void metro.close()));
  // The API is still answered by the service itself and does not reach Metro.
  expect((await dev.visitor.get('/api/auth')).status).toBe(401);

  // Begins like a local origin, but after localhost the pattern takes nothing except a port or the
  // end.
  const foreign = 'http://localhost.evil.example';
  for (const [Origin, seen] of Object.entries({ [dev.url]: metroOrigin, [foreign]: foreign })) {
    const bundle = await dev.visitor.fetch('/entry.bundle?dev=true', { headers: { Origin } });
    expect(await bundle.text()).toBe(`${seen} /entry.bundle?dev=true`);
    // fetch does not allow an Upgrade header, so the socket is asked for with a plain request.
    const hot = request(`${dev.url}/hot`, { headers: { Origin, Connection: 'Upgrade', Upgrade: 'websocket' } }).end();
    const [reply, socket] = await once(hot, 'upgrade');
    socket.destroy();
    expect(reply.headers['x-asked']).toBe(`${seen} /hot`);
  }
});
