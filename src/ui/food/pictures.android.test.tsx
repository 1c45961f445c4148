/*
 * Checks which image a food picture or a zoomable product photo ends up showing, by reading the
 * sources of the rendered images. Drawings are replaced by plain strings and the catalog by mocks,
 * while the photo addresses come from the real functions. The tests cover the order of preference,
 * failed photos, a service without photos, late loading and enlarging.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Text } from 'react-native';
import type { Food } from '@/lib/catalog/food';
import {
  catalogFoodsIfLoaded,
  preloadCatalogFoods,
  retiredCatalogFoods,
  watchCatalog,
} from '@/lib/catalog/load/catalog';
import { notePhotosOf, productPhotoUrl } from '@/lib/catalog/shelf/photoUrl';
import { aFood } from '@/lib/catalog/testing/foods';
import { FoodPicture } from './FoodPicture';
import { foodArtSource } from './foodArt';
import { ZoomablePhoto } from './ZoomablePhoto';

jest.mock('@/lib/catalog/load/catalog');
// Jest turns every drawing into the same stand-in; its kind tells them apart.
jest.mock('./foodArt', () => ({ foodArtSource: (kind: unknown) => `drawing of ${kind}` }));

/**
 * The pack id is the part after the prefix, so this food's photo is that of `a1`.
 */
const shelfMilk = aFood({ externalId: 'pk:a1', kind: 'milk' });
const packPhoto = (id: string, large = false) => ({ uri: productPhotoUrl(id, large) });

/**
 * The sources come in tree order, so a later one is drawn over an earlier one in the same place.
 */
function sources(): unknown[] {
  return screen.UNSAFE_queryAllByType(Image).map((image) => image.props.source);
}

/**
 * Calls the handler directly, as no image loads in a test. It needs exactly one image on screen,
 * or the query throws.
 */
function failImage(): void {
  act(() => screen.UNSAFE_getByType(Image).props.onError());
}

// Each row sets two candidates against each other. The first also shows that the address is
// trimmed, and the second that a blank one counts as none.
test.each([
  ['the user’s photo before any pack', { uri: ' file:///lunch.jpg ', packId: 'b2' }, { uri: 'file:///lunch.jpg' }],
  ['the given pack before the food’s', { uri: ' ', packId: 'b2', food: shelfMilk }, packPhoto('b2')],
  ['the food’s pack before its drawing', { food: shelfMilk }, packPhoto('a1')],
  ['the given kind before the food’s', { kind: 'soup', food: aFood({ kind: 'fish' }) } as const, foodArtSource('soup')],
])('a food picture shows %s', (_, props, source) => {
  render(<FoodPicture {...props} />);
  expect(sources()).toEqual([source]);
});

test('a pack photo that fails gives way to the drawing, and another pack is tried afresh', () => {
  render(<FoodPicture food={shelfMilk} />);
  failImage();
  expect(sources()).toEqual([foodArtSource('milk')]);

  // The new pack id clears the earlier failure, and its `&` must be encoded as %26 so that it does
  // not end the query value.
  screen.rerender(<FoodPicture food={shelfMilk} packId="b&2" />);
  expect(sources()).toEqual([{ uri: expect.stringMatching(/\/api\/prices\/image\?id=b%262$/) }]);
});

test('a service without photos is asked for none', () => {
  notePhotosOf({ noPhotos: true });
  render(
    <>
      <FoodPicture food={shelfMilk} />
      <ZoomablePhoto id="a1" zoom={200} />
    </>,
  );
  // The setting outlives a test, so it is put back before the check, which could throw and leave
  // it on for the next tests.
  notePhotosOf({});
  expect(sources()).toEqual([foodArtSource('milk')]);
});

test('a picture that knows only a food id has the catalog loaded, and then shows its pack', async () => {
  let loaded: Food[] | null = null;
  jest.mocked(retiredCatalogFoods).mockReturnValue([]);
  jest.mocked(catalogFoodsIfLoaded).mockImplementation(() => loaded);
  jest.mocked(preloadCatalogFoods).mockImplementation(() => {
    loaded = [shelfMilk];
  });
  jest.mocked(watchCatalog).mockImplementation((watcher) => {
    // The watcher is told in a microtask, after the first check below has seen the drawings.
    queueMicrotask(() => act(watcher));
    return () => {};
  });

  render(
    <>
      <FoodPicture kind="milk" foodId={shelfMilk.id} />
      <FoodPicture kind="tea" foodId="unknown" />
    </>,
  );
  expect(sources()).toEqual([foodArtSource('milk'), foodArtSource('tea')]);

  // The unknown id finds no food even in the loaded catalog, so its drawing stays.
  await waitFor(() => expect(sources()).toEqual([packPhoto('a1'), foodArtSource('tea')]));
});

test('a press enlarges a product photo, with the large image over the small one, and another closes it', () => {
  const onZoom = jest.fn();
  render(<ZoomablePhoto id="a1" zoom={300} onZoom={onZoom} testID="photo" />);

  fireEvent.press(screen.getByTestId('photo'));
  // The first source is the photo in place; the other two belong to the enlarged view, where the
  // small one fills in beneath the large.
  expect(sources()).toEqual([packPhoto('a1'), packPhoto('a1'), packPhoto('a1', true)]);

  fireEvent.press(screen.getByTestId('photo-zoom'));
  expect(sources()).toEqual([packPhoto('a1')]);
  expect(onZoom.mock.calls).toEqual([[true], [false]]);
});

test('a missing product photo shows its fallback and no longer enlarges', () => {
  render(<ZoomablePhoto id="a1" zoom={300} fallback={<Text>No photo</Text>} testID="photo" />);
  failImage();
  // The press comes after the failure, to show that the fallback does not open the enlarged view.
  fireEvent.press(screen.getByTestId('photo'));

  expect(screen.getByText('No photo')).toBeOnTheScreen();
  expect(screen.queryByTestId('photo-zoom')).toBeNull();
});

test('a product photo with an action of its own is a button and never enlarges', () => {
  const onPress = jest.fn();
  render(<ZoomablePhoto id="a1" zoom={300} label="Milk" onPress={onPress} testID="photo" />);
  fireEvent.press(screen.getByRole('button', { name: 'Milk' }));

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('photo-zoom')).toBeNull();
});
