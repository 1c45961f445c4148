/*
 * Checks how captured photos are sized, compressed and refused, and how thumbnails are made, using
 * fake JPEG files that carry their own dimensions. Where the weight of a result matters, the
 * encoder is scripted to give chosen byte lengths.
 */
import { expect, test, vi } from 'vitest';
import { dataUrlByteLength } from '@/lib/values/text/dataUrl';
import { fakeJpegFile, images } from '@/platform/photos/images.fake';
import { makeThumbnail, prepareCapturedPhoto } from './prepare';

const LARGE = { width: 4032, height: 3024 };

/** Makes the passes come out at these sizes in bytes; `null` fails one. */
function scriptPasses(...byteLengths: (number | null)[]) {
  return vi.spyOn(images, 'toJpeg').mockImplementation(async (_source, _quality, size = LARGE) => {
    const bytes = byteLengths.shift();
    // A list that has run out gives undefined, which fails the pass just as `null` does.
    if (!bytes) throw new Error('Out of memory');
    return { uri: fakeJpegFile(size, bytes), ...size };
  });
}

// The longer side becomes 1280 and the other follows: 3024 × 1280 / 4032 = 960. A missing or zero
// side makes the photo be measured, and 1000 by 750 already fits, so no size is passed.
test.each([
  { real: LARGE, reported: [4032, 3024], resizedTo: { width: 1280, height: 960 } },
  { real: LARGE, reported: [], resizedTo: { width: 1280, height: 960 } },
  { real: { width: 3024, height: 4032 }, reported: [3024, 0], resizedTo: { width: 960, height: 1280 } },
  { real: { width: 1000, height: 750 }, reported: [1000, 750], resizedTo: undefined },
])('a photo of $real, reported as $reported, is encoded once at $resizedTo', async ({ real, reported, resizedTo }) => {
  const toJpeg = vi.spyOn(images, 'toJpeg');
  const uri = fakeJpegFile(real);

  expect(await prepareCapturedPhoto(uri, reported[0], reported[1])).toMatchObject({
    ...(resizedTo ?? real),
    byteLength: 100,
  });
  expect(toJpeg.mock.calls).toEqual([[uri, 0.8, resizedTo]]);
});

test('a heavy result gets a stronger pass, and stands when that fails', async () => {
  // The four lengths serve two photos: the first drops from 2,000,000 to 900,000 bytes, while the
  // second's stronger pass fails and leaves the 1280-pixel result.
  const toJpeg = scriptPasses(2_000_000, 900_000, 2_000_000, null);
  const prepare = () => prepareCapturedPhoto(fakeJpegFile(LARGE));

  expect(await prepare()).toMatchObject({ width: 1024, height: 768, byteLength: 900_000 });
  expect(toJpeg).toHaveBeenLastCalledWith(expect.any(String), 0.7, expect.anything());
  expect(await prepare()).toMatchObject({ width: 1280, byteLength: 2_000_000 });
});

// With no passes scripted, any encoding would end as "unreadable", so "tooSmall" shows that the
// size is checked first. The last case is still refused after both passes, at one byte over 8 ×
// 1024 × 1024.
test.each([
  { reason: 'tooSmall', uri: fakeJpegFile({ width: 479, height: 300 }), passes: [] },
  { reason: 'unreadable', uri: 'file:///missing.jpg', passes: [] },
  { reason: 'unreadable', uri: fakeJpegFile(LARGE), passes: [null] },
  { reason: 'tooLarge', uri: fakeJpegFile(LARGE), passes: [9_000_000, 8_388_609] },
])('a photo is refused as $reason', async ({ reason, uri, passes }) => {
  scriptPasses(...passes);
  await expect(prepareCapturedPhoto(uri)).rejects.toMatchObject({ name: 'PhotoRejectedError', reason });
});

test('a thumbnail keeps the shape of its photo, and an unreadable photo has none', async () => {
  expect(await images.measure(await makeThumbnail(fakeJpegFile(LARGE)))).toEqual({ width: 220, height: 165 });
  expect(await makeThumbnail('file:///missing.jpg')).toBe('');
});

// Four base64 characters carry three bytes, and each "=" takes one off, so "AA==" holds one.
test("a data URL's length leaves out its padding", () => {
  expect(['AAAA', 'AAA=', 'AA==', ''].map((payload) => dataUrlByteLength(`data:image/jpeg;base64,${payload}`))).toEqual(
    [3, 2, 1, 0],
  );
});
