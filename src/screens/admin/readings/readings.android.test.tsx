/*
 * Drives the analyses tab as drawn on a phone, with the admin requests replaced by mocks. Each
 * test begins with showTab, which clears the log of queries, installs the replies and waits for
 * the first row. After that, press acts on visible text, and the test checks either what is drawn
 * or which queries were logged.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { EN } from '@/i18n/strings';
import { analysisMediaUrl } from '@/lib/admin/readings/api';
import type { AiReading, ReadingsPage } from '@/lib/admin/readings/wire';
import { adminFetch } from '@/lib/cloud/admin';
import { useSettings } from '@/state/settings';
import { renderOnPhone } from '@/ui/testing/phone';
import { AnalysesTab } from './AnalysesTab';

jest.mock('@/lib/cloud/admin', () => ({
  adminFetch: jest.fn(),
  // The url is put into the returned data, so the photo test can tell which address was fetched.
  fetchAdminPhoto: async (url: string) => `data:image/jpeg,${url}`,
}));
jest.useFakeTimers();

const CALL = { at: '2025-03-14T11:30:00.000Z', name: 'Eleni', userId: 'eleni', ok: true, cost: 0, models: [] };
const READINGS: AiReading[] = [
  { ...CALL, id: 'lunch', kind: 'photo', media: { type: 'image/jpeg' }, output: { dishNameEn: 'Moussaka' } },
  { ...CALL, id: 'clip', kind: 'voice-search', media: { type: 'audio/aac' }, output: { text: 'two eggs' } },
];

/** The filters of each page asked for. */
let asked: string[];

async function showTab(): Promise<void> {
  asked = [];
  jest.mocked(adminFetch).mockImplementation(async (path) => {
    // The summary fails here and is kept out of the log, which holds page queries only.
    if (path.includes('analysis-summary')) return new Response(null, { status: 500 });
    // Cuts everything up to and including the `to` parameter: `…&to=X&outcome=all&page=1` is
    // logged as `outcome=all&page=1`.
    asked.push(path.replace(/.*&to=[^&]*&/, ''));
    // The reply echoes the page asked for. With a page size of 2 and a total of 6, page 2 reads as
    // 3–4 of 6.
    const page = Number(path.split('page=')[1]);
    return Response.json({
      kinds: { photo: 5 },
      analyses: READINGS,
      page,
      pageSize: 2,
      total: 6,
    } satisfies ReadingsPage);
  });
  useSettings.setState({ uiLocale: 'en' });
  // Without retries a failed read becomes an error at once, and an infinite gcTime turns off the
  // timed clearing of the cache.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Number.POSITIVE_INFINITY } } });
  await renderOnPhone(
    <QueryClientProvider client={client}>
      <AnalysesTab period={{ from: '2025-03-01', to: '2025-03-31' }} />
    </QueryClientProvider>,
  );
  await screen.findByText('Moussaka');
}

async function press(text: string): Promise<void> {
  fireEvent.press(await screen.findByText(text));
}

test('the phone shows a photo that it has fetched as the admin', async () => {
  await showTab();
  await press('Moussaka');
  await waitFor(() =>
    expect(screen.UNSAFE_getByType(Image).props.source).toBe(`data:image/jpeg,${analysisMediaUrl('lunch')}`),
  );
});

test('the phone leaves a clip to the web', async () => {
  await showTab();
  await press('two eggs');
  expect(await screen.findByText(EN.admMediaWebOnly)).toBeTruthy();
});

test('a new filter starts at the first page, and showing everyone again keeps the page', async () => {
  await showTab();
  for (const text of [
    'Next',
    'Meal photo (5)',
    'Moussaka',
    EN.admOnlyThisPerson,
    'Next',
    'Only Eleni · Show everyone',
  ]) {
    await press(text);
    // Waits for each press to take effect before the next one. The range expected comes from the
    // last query logged: 3–4 if it ends in 2, otherwise 1–2.
    await waitFor(() => screen.getByText(asked.at(-1)?.endsWith('2') ? '3–4 of 6' : '1–2 of 6'));
  }
  // Six queries for six presses and the first load, because opening Moussaka asks for no page.
  // Choosing a kind or a person goes back to page 1, while the last press drops the person and
  // stays on page 2.
  expect(asked).toEqual([
    'outcome=all&page=1',
    'outcome=all&page=2',
    'kind=photo&outcome=all&page=1',
    'kind=photo&outcome=all&user=eleni&page=1',
    'kind=photo&outcome=all&user=eleni&page=2',
    'kind=photo&outcome=all&page=2',
  ]);
});

test('a page that cannot be read is reported above the previous one, and a summary is not', async () => {
  await showTab();
  // showTab answers the summary with a 500, which must not appear as an error.
  expect(screen.queryByText(EN.admLoadFailed('500'))).toBeNull();
  jest.mocked(adminFetch).mockResolvedValue(new Response(null, { status: 503 }));
  await press('Next');
  await screen.findByText(EN.admLoadFailed('503'));
  expect(screen.getByText('Moussaka')).toBeTruthy();
});
