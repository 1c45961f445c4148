import type { Food } from '@/lib/catalog/food';
import { formOfFood, formOfReading, formOfShelfFood } from '../fillForm';
import { EMPTY_LABEL, type LabelForm } from '../form';
import type { LabelReading } from '../readings';
import { isCorrection, isForShelf, type LabelPurpose } from './purpose';

export const MOST_PHOTOS = 3;

export type LabelStage = 'loading' | 'camera' | 'photos' | 'reading' | 'form' | 'sent' | 'shelfSent';

export interface LabelPhoto {
  key: string;
  /** A JPEG data URL. */
  data: string;
}

export interface LabelState {
  purpose: LabelPurpose;
  stage: LabelStage;
  /** The purpose's shelf product, once it is found. */
  shelfFood: Food | null;
  /** The screen opened with a photo of the pack's front. */
  cameWithFront: boolean;
  photos: LabelPhoto[];
  preparingPhotos: boolean;
  /** The last reading that found a table, and why the latest one found none. */
  reading: LabelReading | null;
  readNote: string | null;
  form: LabelForm;
  /** The user asked for the whole form or has typed in it, so it stays even once nothing is left to doubt. */
  correcting: boolean;
  /** A proposal is under way, or a meal is being logged from one. Stays set while the screen leaves. */
  sending: boolean;
  error: string | null;
  /** At "sent": the food with the numbers that wait. At "shelfSent": whether the table took effect at once. */
  sentFood: Food | null;
  applied: boolean;
}

type Change = Partial<LabelState>;

interface Transition<Payload extends unknown[]> {
  from: readonly LabelStage[] | 'any';
  when?(state: LabelState): boolean;
  change(state: LabelState, ...payload: Payload): Change;
}

function loaded({ purpose, form }: LabelState, food: Food | null): Change {
  if (purpose.mode === 'shelf') return { shelfFood: food };
  if (isForShelf(purpose)) return { stage: 'form', shelfFood: food, form: food ? formOfShelfFood(food) : form };
  return { stage: 'form', form: food ? formOfFood(food) : form };
}

function edited({ form }: LabelState, fields: Partial<LabelForm>): Change {
  // The English name was a translation of the name as it stood.
  const nameEn = 'name' in fields ? '' : form.nameEn;
  return { correcting: true, form: { ...form, ...fields, nameEn } };
}

/** What each event carries. */
interface Payloads {
  foodLoaded: [food: Food | null];
  openCamera: [];
  closeCamera: [error: string | null];
  preparePhotos: [];
  photosPrepared: [photos: LabelPhoto[]];
  photosFailed: [error: string];
  removePhoto: [key: string];
  read: [];
  tableRead: [reading: LabelReading];
  nothingRead: [note: string];
  typeInstead: [];
  photographInstead: [];
  correct: [];
  edit: [fields: Partial<LabelForm>];
  send: [];
  sendFailed: [error: string | null];
  labelWaits: [food: Food];
  shelfLabelSent: [applied: boolean];
}

export type LabelEvent = keyof Payloads;
export type PayloadOf<Event extends LabelEvent> = Payloads[Event];

/** Every event of the label screen: the stages in which it counts, and what it changes. */
const TRANSITIONS: { [Event in LabelEvent]: Transition<Payloads[Event]> } = {
  // Outside a correction the shelf product is looked up while the user is already at work.
  foodLoaded: { from: 'any', change: loaded },

  openCamera: { from: ['photos'], change: () => ({ stage: 'camera' }) },
  closeCamera: { from: ['camera'], change: (_, error) => ({ stage: 'photos', error }) },
  preparePhotos: {
    from: ['camera', 'photos'],
    when: ({ preparingPhotos }) => !preparingPhotos,
    change: () => ({ preparingPhotos: true, error: null }),
  },
  photosPrepared: {
    from: 'any',
    change: ({ photos }, added) => ({ preparingPhotos: false, photos: [...photos, ...added].slice(0, MOST_PHOTOS) }),
  },
  photosFailed: {
    from: 'any',
    // The camera has no place for a message.
    change: ({ stage }, error) => ({ preparingPhotos: false, error, stage: stage === 'camera' ? 'photos' : stage }),
  },
  removePhoto: { from: ['photos'], change: ({ photos }, key) => ({ photos: photos.filter((p) => p.key !== key) }) },

  read: {
    from: ['camera', 'photos'],
    when: ({ photos, preparingPhotos }) => photos.length > 0 && !preparingPhotos,
    change: () => ({ stage: 'reading', readNote: null, error: null }),
  },
  // The form is still empty here, unless the purpose is a correction.
  tableRead: {
    from: ['reading'],
    change: ({ form }, reading) => ({ stage: 'form', reading, form: formOfReading(reading, form) }),
  },
  nothingRead: { from: ['reading'], change: (_, readNote) => ({ stage: 'photos', readNote }) },
  typeInstead: { from: ['photos'], change: () => ({ stage: 'form', readNote: null, error: null }) },

  photographInstead: {
    from: ['form'],
    when: ({ sending }) => !sending,
    change: () => ({ stage: 'photos', error: null }),
  },
  correct: { from: ['form'], change: () => ({ correcting: true }) },
  edit: { from: ['form'], when: ({ sending }) => !sending, change: edited },

  send: {
    from: ['form', 'sent', 'shelfSent'],
    when: ({ sending }) => !sending,
    change: () => ({ sending: true, error: null }),
  },
  sendFailed: { from: ['form', 'sent', 'shelfSent'], change: (_, error) => ({ sending: false, error }) },
  labelWaits: { from: ['form'], change: (_, sentFood) => ({ stage: 'sent', sending: false, sentFood }) },
  shelfLabelSent: { from: ['form'], change: (_, applied) => ({ stage: 'shelfSent', sending: false, applied }) },
};

/** `front` is a photo of the pack's front that was taken just before. */
export function openingState(purpose: LabelPurpose, front: string | null): LabelState {
  return {
    purpose,
    stage: isCorrection(purpose) ? 'loading' : 'camera',
    shelfFood: null,
    cameWithFront: front !== null,
    photos: front === null ? [] : [{ key: 'front', data: front }],
    preparingPhotos: false,
    reading: null,
    readNote: null,
    form: EMPTY_LABEL,
    correcting: false,
    sending: false,
    error: null,
    sentFood: null,
    applied: false,
  };
}

/** Null when the event doesn't count in this state. */
export function stateAfter<Event extends LabelEvent>(
  state: LabelState,
  event: Event,
  ...payload: Payloads[Event]
): LabelState | null {
  const { from, when, change } = TRANSITIONS[event];
  const counts = (from === 'any' || from.includes(state.stage)) && (when?.(state) ?? true);
  return counts ? { ...state, ...change(state, ...payload) } : null;
}
