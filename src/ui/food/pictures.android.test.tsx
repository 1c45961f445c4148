import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import type { ReactElement, ReactNode } from 'react';
import { Text } from 'react-native';
import type { Food } from '@/lib/catalog/food';
import { catalogFoodsIfLoaded, loadCatalogFoods, retiredCatalogFoods } from '@/lib/catalog/load/catalog';
import { notePhotosOf, productPhotoUrl } from '@/lib/catalog/shelf/photoUrl';
import { aFood } from '@/lib/catalog/testing/foods';
import { FoodPicture } from './FoodPicture';
import { foodArtSource } from './foodArt';
import { ZoomablePhoto } from './ZoomablePhoto';

jest.mock('@/lib/catalog/load/catalog');
// Jest turns every drawing into the same stand-in; its kind tells them apart.
jest.mock('./foodArt', () => ({ foodArtSource: (kind: unknown) => `drawing of ${kind}` }));

const shelfMilk = aFood({ externalId: 'pk:a1', kind: 'milk' });
const packPhoto = (id: string, large = false) => ({ uri: productPhotoUrl(id, large) });

function show(picture: ReactElement): void {
  // The timer that forgets a query would keep Jest's worker alive for five minutes.
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  render(picture, { wrapper });
}

function sources(): unknown[] {
  return screen.UNSAFE_queryAllByType(Image).map((image) => image.props.source);
}

function failImage(): void {
  act(() => screen.UNSAFE_getByType(Image).props.onError());
}

test.each([
  ['the user’s photo before any pack', { uri: ' file:///lunch.jpg ', packId: 'b2' }, { uri: 'file:///lunch.jpg' }],
  ['the given pack before the food’s', { uri: ' ', packId: 'b2', food: shelfMilk }, packPhoto('b2')],
  ['the food’s pack before its drawing', { food: shelfMilk }, packPhoto('a1')],
  ['the given kind before the food’s', { kind: 'soup', food: aFood({ kind: 'fish' }) } as const, foodArtSource('soup')],
])('a food picture shows %s', (_, props, source) => {
  show(<FoodPicture {...props} />);
  expect(sources()).toEqual([source]);
});

test('a pack photo that fails gives way to the drawing, and another pack is tried afresh', () => {
  show(<FoodPicture food={shelfMilk} />);
  failImage();
  expect(sources()).toEqual([foodArtSource('milk')]);

  screen.rerender(<FoodPicture food={shelfMilk} packId="b&2" />);
  expect(sources()).toEqual([{ uri: expect.stringMatching(/\/api\/prices\/image\?id=b%262$/) }]);
});

test('a service without photos is asked for none', () => {
  notePhotosOf({ noPhotos: true });
  show(
    <>
      <FoodPicture food={shelfMilk} />
      <ZoomablePhoto id="a1" zoom={200} />
    </>,
  );
  notePhotosOf({});
  expect(sources()).toEqual([foodArtSource('milk')]);
});

test('pictures that know only a food id share one catalog load, and then show its pack', async () => {
  let loaded: Food[] | null = null;
  jest.mocked(retiredCatalogFoods).mockReturnValue([]);
  jest.mocked(catalogFoodsIfLoaded).mockImplementation(() => loaded);
  jest.mocked(loadCatalogFoods).mockImplementation(async () => {
    loaded = await Promise.resolve([shelfMilk]);
    return loaded;
  });

  show(
    <>
      <FoodPicture kind="milk" foodId={shelfMilk.id} />
      <FoodPicture kind="tea" foodId="unknown" />
    </>,
  );
  expect(sources()).toEqual([foodArtSource('milk'), foodArtSource('tea')]);

  await waitFor(() => expect(sources()).toEqual([packPhoto('a1'), foodArtSource('tea')]));
  expect(loadCatalogFoods).toHaveBeenCalledTimes(1);
});

test('a press enlarges a product photo, with the large image over the small one, and another closes it', () => {
  const onZoom = jest.fn();
  show(<ZoomablePhoto id="a1" zoom={300} onZoom={onZoom} testID="photo" />);

  fireEvent.press(screen.getByTestId('photo'));
  expect(sources()).toEqual([packPhoto('a1'), packPhoto('a1'), packPhoto('a1', true)]);

  fireEvent.press(screen.getByTestId('photo-zoom'));
  expect(sources()).toEqual([packPhoto('a1')]);
  expect(onZoom.mock.calls).toEqual([[true], [false]]);
});

test('a missing product photo shows its fallback and no longer enlarges', () => {
  show(<ZoomablePhoto id="a1" zoom={300} fallback={<Text>No photo</Text>} testID="photo" />);
  failImage();
  fireEvent.press(screen.getByTestId('photo'));

  expect(screen.getByText('No photo')).toBeOnTheScreen();
  expect(screen.queryByTestId('photo-zoom')).toBeNull();
});

test('a product photo with an action of its own is a button and never enlarges', () => {
  const onPress = jest.fn();
  show(<ZoomablePhoto id="a1" zoom={300} label="Milk" onPress={onPress} testID="photo" />);
  fireEvent.press(screen.getByRole('button', { name: 'Milk' }));

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('photo-zoom')).toBeNull();
});
