/*
 * Runs one visit to the label screen, from the opening state to a sent proposal. The store holds
 * the machine's state, and the functions here change it only through `fire`, which lets the
 * machine refuse an event. Photos are prepared and sent to be read, the reading fills the form,
 * and the form goes out as a pack's label or a shelf product's table. Adding, reading and sending
 * each fire an event that claims the state before they wait for anything, then fire another for
 * the result.
 */
import { createStore } from 'zustand';
import type { UiLocale } from '@/i18n/locale';
import type { Food } from '@/lib/catalog/food';
import { logErrorText } from '@/lib/diary/actions/failureTexts';
import { getRepository } from '@/lib/diary/store/openRepository';
import { createId } from '@/lib/ids/createId';
import { track } from '@/lib/usage/track';
import type { PickedPhoto } from '@/platform/photos/library.port';
import { useProductView } from '@/state/productView';
import { usePackShot } from '../../proposals/usePackShot';
import { labelFailureText } from '../failureTexts';
import { readLabelPhotos } from '../labelClient';
import { labelPhotoData } from '../labelPhoto';
import { canSend } from './formView';
import { type LabelEvent, type LabelPhoto, MOST_PHOTOS, openingState, type PayloadOf, stateAfter } from './machine';
import { isForShelf, type LabelPurpose } from './purpose';
import { type Exit, logAsSent, type Outcome, type Surroundings, saveLabel, saveShelf } from './sending';

/**
 * A catalog that can't be listed counts as empty, so this answers null instead of rejecting.
 * `load` then still fires `foodLoaded`, without which a correction would stay at "loading".
 */
async function foodOf(purpose: LabelPurpose): Promise<Food | null> {
  const foods = await getRepository()
    .listFoods()
    .catch(() => []);
  if (purpose.mode === 'edit') return foods.find(({ id }) => id === purpose.foodId) ?? null;

  const isTarget = (food: Food | null) => isForShelf(purpose) && food?.externalId === purpose.target;
  // The stored foods come first, and the product now in view serves only when none of them has the
  // target's id.
  return foods.find(isTarget) ?? [useProductView.getState().food].find(isTarget) ?? null;
}

/**
 * One photo that fails rejects the whole batch, so none of its photos reach the state.
 */
async function prepared(assets: readonly PickedPhoto[]): Promise<LabelPhoto[]> {
  const photos: LabelPhoto[] = [];
  // One after another, so that only one full-size picture is in memory.
  for (const { uri, width, height } of assets) {
    photos.push({ key: createId(), data: await labelPhotoData(uri, width, height) });
  }
  return photos;
}

/**
 * A front photo takes one of the `MOST_PHOTOS` places, so two are left for the table.
 */
function frontOf({ mode, code }: LabelPurpose): string | null {
  return code && mode !== 'edit' ? (usePackShot.getState().peek(code)?.data ?? null) : null;
}

/**
 * Runs the label screen's state machine, with the work between its events. The state changes at once, so a second
 * press that comes before the next render finds its event refused.
 */
export function createLabelFlow(purpose: LabelPurpose, surroundings: Surroundings & { locale: UiLocale }) {
  const { t, locale, queryClient } = surroundings;
  const store = createStore(() => openingState(purpose, frontOf(purpose)));
  const { getState } = store;

  /** Answers whether the event counted. */
  function fire<Event extends LabelEvent>(event: Event, ...payload: PayloadOf<Event>): boolean {
    const next = stateAfter(getState(), event, ...payload);
    if (next) store.setState(next);
    return next !== null;
  }

  async function load(): Promise<void> {
    if (purpose.mode !== 'new') fire('foodLoaded', await foodOf(purpose));
  }

  async function addAssets(assets: readonly PickedPhoto[]): Promise<void> {
    // An empty pick is turned away before the event, which would clear the error on show.
    if (assets.length === 0 || !fire('preparePhotos')) return;
    try {
      // With the front photo already held, 3 - 1 leaves room for two: of four picked photos the
      // last two are never prepared.
      fire('photosPrepared', await prepared(assets.slice(0, MOST_PHOTOS - getState().photos.length)));
    } catch (failure) {
      fire('photosFailed', logErrorText(t, failure, t.cameraOpenFail));
    }
    // Read anew, because the stage can change during the wait, and a failure moves the camera to
    // "photos". Only a full set at the camera starts the reading by itself.
    const { stage, photos } = getState();
    if (stage === 'camera' && photos.length === MOST_PHOTOS) await read();
  }

  async function read(): Promise<void> {
    // Refused while photos are being prepared, so `addAssets` can call this only after
    // `photosPrepared`.
    if (!fire('read')) return;
    const photos = getState().photos.map(({ data }) => data);
    try {
      const reading = await readLabelPhotos(photos, purpose.code, isForShelf(purpose) ? purpose.target : null, locale);
      track('label_read', { code: purpose.code, readable: reading.readable, editing: purpose.mode === 'edit' });
      // An empty `problem` gets the general text too. Either way the photos stay, so the user can
      // replace one and try again.
      if (reading.readable) fire('tableRead', reading);
      else fire('nothingRead', reading.problem || t.labelUnreadable);
    } catch (failure) {
      fire('nothingRead', labelFailureText(t, failure, t.labelReadFailed));
    }
  }

  function propose(): Promise<Outcome> | null {
    if (isForShelf(purpose)) return saveShelf(getState(), purpose, surroundings);
    return purpose.code ? saveLabel(getState(), purpose.code, surroundings) : null;
  }

  /** Null when the screen stays. */
  async function save(): Promise<Exit | null> {
    if (!canSend(getState()) || !fire('send')) return null;
    try {
      // An exit is returned with `sending` still set, which keeps further presses refused while
      // the screen leaves. The two outcomes that stay clear it through their own events.
      const outcome = await propose();
      if (outcome?.to === 'sent') fire('labelWaits', outcome.food);
      else if (outcome?.to === 'shelfSent') fire('shelfLabelSent', outcome.applied);
      else return outcome;
    } catch (failure) {
      fire('sendFailed', labelFailureText(t, failure, t.labelSaveFailed));
    }
    return null;
  }

  async function logSent(): Promise<Exit | null> {
    // After a shelf proposal `sentFood` is still null, so the shelf product is logged. If that was
    // never found, nothing is.
    const food = getState().sentFood ?? getState().shelfFood;
    if (!food || !fire('send')) return null;
    return logAsSent(getState(), food, queryClient).catch(() => {
      // Releases `sending` without showing a message.
      fire('sendFailed', null);
      return null;
    });
  }

  return { store, fire, load, addAssets, read, save, logSent };
}
