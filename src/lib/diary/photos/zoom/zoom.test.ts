/*
 * Checks the zoom arithmetic and the pull rules with plain numbers, then plays pointer events into
 * the gestures and looks at what they draw and report. Everything is measured in one frame of 300
 * by 400, whose centre is (150, 200).
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { isPullDown, pullCloses } from './pullToClose';
import { clampTransform, IDENTITY, zoomAbout } from './zoom';
import { ZoomGestures } from './zoomGestures';

const FRAME = { width: 300, height: 400 };

// At scale 2 the picture may shift by half of what it has grown: 150 sideways and 200 up or down.
// At scale 1 it may not shift at all.
test.each([
  [{ scale: 0.5, x: 30, y: 30 }, IDENTITY],
  [
    { scale: 7, x: 10, y: 10 },
    { scale: 5, x: 10, y: 10 },
  ],
  [
    { scale: 2, x: 200, y: -300 },
    { scale: 2, x: 150, y: -200 },
  ],
])('%j is kept within its limits', (transform, allowed) => {
  expect(clampTransform(transform, FRAME)).toEqual(allowed);
});

test('zooming keeps what lies under the point in place, also at the largest scale', () => {
  expect(zoomAbout(IDENTITY, 2.5, { x: 0, y: 0 }, FRAME)).toEqual({ scale: 2.5, x: 225, y: 300 });
  // The scale stops at 5, so the shift must use 5 / 2 = 2.5 and not the 9 asked for: 50 - (50 -
  // 20) * 2.5 = -25.
  expect(zoomAbout({ scale: 2, x: 20, y: 0 }, 9, { x: 200, y: 200 }, FRAME)).toEqual({ scale: 5, x: -25, y: 0 });
});

test('a pull goes mostly down, and closes when it is long or fast', () => {
  // The last pull is long enough, but 22 is less than 1.2 * 20 = 24, so it is too slanted.
  expect([isPullDown(0, 11), isPullDown(0, 10), isPullDown(-20, 22)]).toEqual([true, false, false]);
  expect([pullCloses(100, 0.1), pullCloses(130, 0), pullCloses(20, 0.9)]).toEqual([false, true, true]);
});

describe('gestures', () => {
  // A lone tap is reported by a timer, which the tests run forward themselves.
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  function aPicture() {
    const target = { frame: () => FRAME, draw: vi.fn(), onTap: vi.fn(), onSwipe: vi.fn() };
    const gestures = new ZoomGestures(target);
    function drag(dx: number, dy: number) {
      const end = { id: 1, x: 100 + dx, y: 200 + dy };
      gestures.onDown({ id: 1, x: 100, y: 200 });
      gestures.onMove(end);
      gestures.onUp(end);
    }
    return { ...target, gestures, drag, tap: () => drag(0, 0), drawn: () => target.draw.mock.lastCall?.[0] };
  }

  test('a double tap zooms in and out, and only a lone tap is reported as one', () => {
    const { tap, drawn, onTap } = aPicture();
    tap();
    tap();
    // The taps land 50 left of the centre, so x = -50 + 50 * 2.5 = 75.
    expect(drawn()).toEqual({ scale: 2.5, x: 75, y: 0 });
    tap();
    tap();
    expect(drawn()).toEqual(IDENTITY);
    tap();
    vi.runAllTimers();
    expect(onTap).toHaveBeenCalledOnce();
  });

  test.each([
    [-80, 10, [[1]]],
    [80, 10, [[-1]]],
    [30, 0, []],
    [80, 120, []],
  ])('a drag of the fitted picture by %i, %i turns the page by %j', (dx, dy, turns) => {
    const { drag, drawn, onSwipe, onTap } = aPicture();
    drag(dx, dy);
    vi.runAllTimers();
    expect(onSwipe.mock.calls).toEqual(turns);
    // A vertical drag draws nothing at all, hence the fallback.
    expect(drawn() ?? IDENTITY).toEqual(IDENTITY);
    expect(onTap).not.toHaveBeenCalled();
  });

  test('a drag moves a magnified picture as far as its edge, and turns no page', () => {
    const { gestures, drag, drawn, onSwipe } = aPicture();
    gestures.onMagnify(2, { x: 150, y: 200 });
    drag(-190, 40);
    expect(drawn()).toEqual({ scale: 2, x: -150, y: 40 });
    expect(onSwipe).not.toHaveBeenCalled();
  });

  test('a pinch keeps the picture under both fingers, and the one that stays moves it on', () => {
    const { gestures, drawn, onTap } = aPicture();
    gestures.onDown({ id: 1, x: 100, y: 200 });
    gestures.onDown({ id: 2, x: 150, y: 200 });
    gestures.onMove({ id: 2, x: 200, y: 200 });
    // The fingers go from 50 to 100 apart, which doubles the scale and gives x = 25. Their
    // midpoint moves from 125 to 150, which adds another 25.
    expect(drawn()).toEqual({ scale: 2, x: 50, y: 0 });
    gestures.onUp({ id: 2, x: 200, y: 200 });
    // Ten points would still pass for a tap, had the pinch not already made this a pan.
    gestures.onMove({ id: 1, x: 90, y: 200 });
    gestures.onUp({ id: 1, x: 90, y: 200 });
    vi.runAllTimers();
    expect(drawn()).toEqual({ scale: 2, x: 40, y: 0 });
    expect(onTap).not.toHaveBeenCalled();
  });
});
