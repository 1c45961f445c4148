/*
 * Drives the label flow from its opening to sending and logging, against a test repository,
 * scripted service replies and stubbed photo preparation. `open` builds and loads a flow from its
 * parameters, and `typedIn` goes on past the camera to a filled form. The tests then add photos,
 * read, save or log, and look at the flow's state, the requests sent and the stored diary. Several
 * stores are shared by the whole module, so they are cleared before each test.
 */
import { QueryClient } from '@tanstack/react-query';
import { beforeEach, expect, test, vi } from 'vitest';
import { EN } from '@/i18n/strings';
import { aFood } from '@/lib/catalog/testing/foods';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { logFoodAsMeal } from '@/lib/diary/actions/logFoods';
import { PhotoRejectedError } from '@/lib/diary/photos/prepare';
import { getRepository } from '@/lib/diary/store/openRepository';
import { openTestRepository } from '@/lib/diary/testing/repository';
import { useProductView } from '@/state/productView';
import { useUndo } from '@/state/undo';
import { foodFromOffPack } from '../../lookup/packFood';
import { usePackShot } from '../../proposals/usePackShot';
import { useProposals } from '../../proposals/useProposals';
import { aLabelForm } from '../../testing/labels';
import { aPack, CODE } from '../../testing/packs';
import { isCleanReading } from './formView';
import { createLabelFlow } from './labelFlow';
import { type LabelParams, purposeOf } from './purpose';

vi.mock('@/lib/usage/track');
vi.mock('@/lib/diary/sync/scheduler');
// The address of a photo stands in for its data, so requests can be compared by plain words, and
// `tiny` plays the photo that is refused.
vi.mock('../labelPhoto', () => ({
  async labelPhotoData(uri: string) {
    if (uri === 'tiny') throw new PhotoRejectedError('tooSmall');
    return uri;
  },
}));

const queryClient = new QueryClient();
const YOGURT = foodFromOffPack(aPack());
/**
 * Its 250 kcal differ from the 264 on the label, so a meal's energy tells which of the two it was
 * given.
 */
const SHELF_FETA = aFood({ id: 'feta', externalId: 'pk:7', kcal100g: 250, cuisineTags: ['typical'] });
/**
 * The nutrients come to about 263 kcal, close enough to 264 that this reading raises no energy
 * warning.
 */
const FETA_READ = { name: 'Φέτα', nameEn: 'Feta', kcal: 264, fat: 21, carbs: 1.5, protein: 17 };

const shots = (...uris: string[]) => uris.map((uri) => ({ uri, width: 800, height: 600 }));
const read = (label: object, more = {}) => Response.json({ readable: true, label, token: 'read', ...more });
const labelTaken = (status: string) => Response.json({ id: 'p1', status, pack: aPack({ kcal100g: 264 }) });
/**
 * The table runs in the order energy, protein, carbohydrate, fat.
 */
const shelfTaken = (status: string) => Response.json({ id: 'p1', status, t: [264, 17, 1.5, 21] });
const told = () => useUndo.getState().offer?.message;
const kcalOfMeal = async (id = '') => (await getRepository().getMeal(id))?.items[0]?.kcalPer100g;
const storedYogurt = async () => (await getRepository().listFoods()).find(({ id }) => id === YOGURT.id);

async function open(params: LabelParams) {
  const flow = createLabelFlow(purposeOf(params), { t: EN, locale: 'en', queryClient });
  await flow.load();
  return { ...flow, state: flow.store.getState };
}

async function typedIn(params: LabelParams) {
  const flow = await open(params);
  flow.fire('closeCamera', null);
  flow.fire('typeInstead');
  flow.fire('edit', aLabelForm());
  return flow;
}

beforeEach(async () => {
  // The proposals finish loading before the stores are cleared, so the clearing comes last.
  await Promise.all([openTestRepository(), useProposals.loaded]);
  for (const store of [useProposals, usePackShot, useUndo]) store.getState().clear();
  useProductView.getState().show(SHELF_FETA);
});

// A malformed target is ignored and the code decides; an id that matches no food still opens as an
// edit; a valid target wins over an id; and `fix` goes straight to the form.
test.each<[LabelParams, string, string]>([
  [{ code: CODE, target: 'pk:../x' }, 'new', 'camera'],
  [{ code: CODE, id: 'nobody', fix: '1' }, 'edit', 'form'],
  [{ target: 'pk:7', id: 'ignored' }, 'shelf', 'camera'],
  [{ target: 'pk:7', fix: '1' }, 'shelfFix', 'form'],
])('%j opens in the mode %s at the stage %s', async (params, mode, stage) => {
  expect((await open(params)).state()).toMatchObject({ purpose: { mode }, stage });
});

test("the pack's front comes first, and the third photo starts the reading", async () => {
  // The kept front takes the first of three places, so `table` is the second, `side` completes the
  // set and `surplus` is left out.
  usePackShot.getState().keep({ code: CODE, data: 'front', token: null });
  const sent = scriptService(read(FETA_READ));
  const flow = await open({ code: CODE });
  await flow.addAssets(shots('table'));
  expect(flow.state().stage).toBe('camera');
  await flow.addAssets(shots('side', 'surplus'));

  expect(await sent[0]?.json()).toEqual({ photos: ['front', 'table', 'side'], code: CODE, lang: 'en' });
  expect(isCleanReading(flow.state())).toBe(true);
});

test('a refused photo spoils its batch, and a failed reading keeps the photos', async () => {
  scriptService(refusal(429), Response.json({ readable: false }));
  const flow = await open({ code: CODE });
  // `table` is good by itself, but is not kept either, because `tiny` was refused in the same
  // batch.
  await flow.addAssets(shots('table', 'tiny'));
  expect(flow.state()).toMatchObject({ stage: 'photos', photos: [], error: EN.photoTooSmall });

  await flow.addAssets(shots('table'));
  // The first attempt is refused for the day's limit and the second finds nothing readable; both
  // leave the photo in place for another try.
  for (const readNote of [EN.labelTooMany, EN.labelUnreadable]) {
    await flow.read();
    expect(flow.state()).toMatchObject({ stage: 'photos', photos: { length: 1 }, readNote });
  }
});

test('the form stays while its last error is mended, and a new name drops the translation', async () => {
  // Sugars of 15 g against 1.5 g of carbohydrate are an error, so saving sends nothing and returns
  // null.
  scriptService(read({ ...FETA_READ, sugars: 15 }));
  const flow = await open({ code: CODE });
  await flow.addAssets(shots('table'));
  await flow.read();
  expect(await flow.save()).toBeNull();

  flow.fire('edit', { sugars: '1' });
  // The sugars now fit, yet the reading must not count as clean, or the form would give way to the
  // short confirmation while the user is typing.
  expect(isCleanReading(flow.state())).toBe(false);
  expect(flow.state().form.nameEn).toBe('Feta');
  flow.fire('edit', { name: 'Τελεμές' });
  expect(flow.state().form.nameEn).toBe('');
});

test('a new pack is sent once for two presses, and is logged and remembered while it waits', async () => {
  // The first reply is a refusal, with one error code that has a text and one that is shown as it
  // came.
  const sent = scriptService(refusal(400, { errors: ['energy', 'odd'] }), labelTaken('pending'));
  const flow = await typedIn({ code: CODE });
  await flow.save();
  expect(flow.state()).toMatchObject({ sending: false, error: `${EN.labelErrors.energy} odd` });

  const [exit] = await Promise.all([flow.save(), flow.save()]);
  // One request was the refused save, so the two simultaneous presses made just one more.
  expect(sent).toHaveLength(2);
  expect(await sent[1]?.json()).toMatchObject({ kind: 'label', code: CODE, label: { carbs: '1,5' }, reading: null });
  expect(await kcalOfMeal(exit?.id)).toBe(264);
  expect(useProposals.getState().sent[CODE]).toMatchObject({ id: 'p1', kind: 'label' });
});

test('a correction keeps what was not read, and changes the stored food only once it is applied', async () => {
  // The stored food is a liquid and the reading names no unit, so `ml` in the form shows that
  // unread fields are held over.
  await getRepository().upsertFood(foodFromOffPack(aPack({ liquid: true })));
  scriptService(read({ kcal: 97 }), labelTaken('pending'), labelTaken('applied'));
  const flow = await open({ code: CODE, id: YOGURT.id });
  flow.fire('photographInstead');
  await flow.addAssets(shots('table'));
  await flow.read();
  expect(flow.state().form).toMatchObject({ kcal: '97', protein: '5', unit: 'ml' });

  await flow.save();
  expect(flow.state().stage).toBe('sent');
  // The meal takes the energy that was sent, while the stored food keeps its 95 kcal until the
  // correction is applied.
  expect(await kcalOfMeal((await flow.logSent())?.id)).toBe(264);
  expect(await storedYogurt()).toMatchObject({ kcal100g: 95 });

  // The same correction is sent again from a new flow, and this time the service answers that it
  // is applied.
  expect(await (await open({ code: CODE, id: YOGURT.id })).save()).toEqual({ to: 'product', id: YOGURT.id });
  expect(await storedYogurt()).toMatchObject({ kcal100g: 264 });
});

test("a shelf product's table goes onto its meal, and the user hears when it could not", async () => {
  const { mealId } = await logFoodAsMeal(SHELF_FETA, queryClient);
  scriptService(shelfTaken('pending'), shelfTaken('applied'));

  // The meal gets the new table at once, though the proposal is still pending.
  expect(await (await typedIn({ target: 'pk:7', meal: mealId })).save()).toEqual({ to: 'meal', id: mealId });
  expect([await kcalOfMeal(mealId), told()]).toEqual([264, EN.shelfLabelSent]);
  expect(useProposals.getState().sent['pk:7']).toMatchObject({ kind: 'shelf' });

  // The table is applied but its meal does not exist, so the notice has to say both. Nothing waits
  // any longer, and the record left by the pending proposal goes too.
  await (await typedIn({ target: 'pk:7', meal: 'gone' })).save();
  expect(told()).toBe(EN.shelfLabelAppliedMealKept);
  expect(useProposals.getState().sent).toEqual({});
  expect(useProductView.getState().labelled?.externalId).toBe('pk:7');
});

test("a shelf product's table brings its barcode along when asked, and can be logged while it waits", async () => {
  const sent = scriptService(shelfTaken('pending'), Response.json({ id: 'p2', status: 'pending' }));
  const flow = await typedIn({ target: 'pk:7', code: CODE, link: '1' });
  await flow.save();
  // The barcode goes out as a second proposal, whose notice may come after `save` has returned, so
  // the test waits for it before looking at the request.
  await vi.waitFor(() => expect(told()).toBe(EN.linkSentForCheck));

  expect(await sent[1]?.json()).toMatchObject({ kind: 'link', code: CODE, target: 'pk:7' });
  expect(await kcalOfMeal((await flow.logSent())?.id)).toBe(264);
});
