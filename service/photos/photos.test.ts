/*
 * Runs photo uploads and downloads against a real test service: size, ownership, replacement,
 * refused content and the daily allowance. The tests share one service, and sign in new people so
 * as not to meet each other's photos.
 */
import { afterAll, expect, test } from 'vitest';
import { MAX_IMAGE_BYTES } from '@/lib/config/constants';
import { dailyLimits } from '../limits/bounds';
import { spend } from '../limits/limits';
import { aJpeg, dataUrlOf } from '../testing/records';
import { startTestService } from '../testing/service';

const service = await startTestService();
afterAll(service.close);

test('a photo of the largest size needs no meal, and comes back to its owner alone', async () => {
  const [owner, other] = [await service.signIn(), await service.signIn()];
  const jpeg = aJpeg(MAX_IMAGE_BYTES);
  // A small photo goes first under the same id, so the comparison at the end also shows that the
  // second upload replaced it.
  await owner.put('/api/photo', { id: 'a', dataUrl: dataUrlOf(aJpeg()) });
  await owner.put('/api/photo', { id: 'a', dataUrl: dataUrlOf(jpeg) });

  expect((await other.get('/api/photo?id=a')).status).toBe(404);
  // The key is person and id together, so this 'a' must leave the owner's 'a' as it was.
  await other.put('/api/photo', { id: 'a', dataUrl: dataUrlOf(aJpeg()) });

  const reply = await owner.fetch('/api/photo?id=a');
  expect(Object.fromEntries(reply.headers)).toMatchObject({
    'content-type': 'image/jpeg',
    'cache-control': 'no-store',
  });
  expect(jpeg.equals(Buffer.from(await reply.arrayBuffer()))).toBe(true);
});

test.each([
  ['one byte too large', dataUrlOf(aJpeg(MAX_IMAGE_BYTES + 1))],
  ['only called a JPEG', dataUrlOf(Buffer.from('<svg onload="alert(1)"/>'))],
  ['of another type', dataUrlOf(aJpeg()).replace('jpeg', 'png')],
  ['not Base64', `${dataUrlOf(aJpeg())}<>`],
  ['empty', dataUrlOf(Buffer.alloc(0))],
])('a photo that is %s is refused', async (_name, dataUrl) => {
  expect((await (await service.signIn()).put('/api/photo', { id: 'a', dataUrl })).status).toBe(400);
});

test('what one person may upload in a day is limited by size', async () => {
  const person = await service.signIn();
  const { kilobytes } = dailyLimits('PUT', '/api/photo');
  // Leaves 7 kilobytes of the day's allowance: one upload of 4096 bytes fits, and a second does
  // not.
  await spend(service.db, kilobytes, person.id, kilobytes.max - 7);
  const upload = async () => (await person.put('/api/photo', { id: 'a', dataUrl: dataUrlOf(aJpeg(4096)) })).status;
  expect([await upload(), await upload()]).toEqual([200, 429]);
});
