/*
 * Tests two number fields from the outside: text is typed, the field is left or removed, and its
 * calls are compared. Weight and Year put a field on top of useStored, which plays the settings:
 * it records each write in `written` and feeds the value back, so the field sees its own writes
 * return. `arrive` changes that value without a write, as a change from elsewhere would.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useSettings } from '@/state/settings';
import { BirthYearField } from './BirthYearField';
import { DecimalField } from './DecimalField';

const written = jest.fn();
const committed = jest.fn();
/**
 * Assigned while useStored renders, so it can be called only once a field is on the screen.
 */
let arrive: (value: number | null) => void;

function useStored(initial: number | null) {
  const [stored, setStored] = useState(initial);
  arrive = (value) => act(() => setStored(value));
  function write(value: number | null) {
    written(value);
    setStored(value);
  }
  return [stored, write] as const;
}

function Weight({ initial }: { initial: number | null }) {
  const [stored, write] = useStored(initial);
  // Both ends fit. The cases below lean on this range: 20, 25 and 800 are refused, while 72, 75
  // and 80 are taken.
  const check = { fits: (kg: number) => kg >= 30 && kg <= 300, offText: 'Off' };
  return <DecimalField label="Weight" stored={stored} onChangeNumber={write} onCommit={committed} {...check} />;
}

function Year() {
  const [stored, write] = useStored(1990);
  return <BirthYearField value={stored} onChange={write} />;
}

const input = () => screen.getByLabelText(/Weight|Birth year/);
const leave = () => fireEvent(input(), 'blur');
/**
 * Each write has one argument, so flattening turns [[72], [72.5]] into [72, 72.5].
 */
const writes = () => written.mock.calls.flat();

/**
 * Each text is the field's whole new content, not letters added to it. Without texts this only
 * starts an edit.
 */
function type(...texts: string[]): void {
  fireEvent(input(), 'focus');
  for (const text of texts) fireEvent.changeText(input(), text);
}

beforeEach(() => {
  jest.clearAllMocks();
  useSettings.setState({ uiLocale: 'en' });
});

describe('a decimal field', () => {
  // In the first case 7 is below 30 and is passed over, and the comma is read as a decimal point.
  // Text without a number and a zero both write null, while leaving an untouched field writes
  // nothing but still commits.
  test.each([
    { typed: ['7', '72', '72,5'], expected: [72, 72.5], shown: '72.5' },
    { typed: ['kg'], expected: [null], shown: '' },
    { typed: ['0'], expected: [null], shown: '' },
    { typed: [], expected: [], shown: '75' },
  ])('writes what fits of $typed as it is typed, and commits', ({ typed, expected, shown }) => {
    render(<Weight initial={75} />);
    type(...typed);
    leave();

    expect(writes()).toEqual(expected);
    expect(input()).toHaveDisplayValue(shown);
    expect(committed).toHaveBeenCalledTimes(1);
  });

  // 80 is written on the way to the refused 800, so leaving has to write back the 75 from before
  // the edit. The 74 that arrives later does not replace the refused text.
  test('undoes an edit that ends on a refused number, and keeps showing that number', () => {
    render(<Weight initial={75} />);
    type('8', '80', '800');
    expect(screen.queryByText('Off')).toBeNull();
    leave();
    arrive(74);

    expect(writes()).toEqual([80, 75]);
    expect(screen.getByText('Off')).toBeOnTheScreen();
    expect(input()).toHaveDisplayValue('800');
    expect(committed).not.toHaveBeenCalled();
  });

  // The edit ends on a refused number here too, but the old 20 is out of range itself, so null is
  // written in its place.
  test('never puts back a stored value that does not fit', () => {
    render(<Weight initial={20} />);
    expect(screen.getByText('Off')).toBeOnTheScreen();
    type('25');
    leave();
    expect(writes()).toEqual([null]);
  });

  test('follows the stored value, but not during an edit', () => {
    render(<Weight initial={75} />);
    arrive(74);
    type();
    arrive(73);
    expect(input()).toHaveDisplayValue('74');
  });

  // Removal ends an edit as leaving does: after 800 the 75 is put back without a commit, and after
  // 80 there is one.
  test.each([
    { typed: ['80', '800'], expected: [80, 75], commits: 0 },
    { typed: ['80'], expected: [80], commits: 1 },
  ])('ends the edit $typed when it is removed', ({ typed, expected, commits }) => {
    render(<Weight initial={75} />);
    type(...typed);
    screen.unmount();

    expect(writes()).toEqual(expected);
    expect(committed).toHaveBeenCalledTimes(commits);
  });
});

describe('the birth year field', () => {
  const refusal = () => screen.queryByText(/^Enter a year of birth/);

  // The year twelve years ago has four digits but is refused, so null is written at once, before
  // the field is left. In 19a85 the letter is dropped.
  test('clears the year at a fourth digit that makes none, and takes the next good one', () => {
    render(<Year />);
    type(String(new Date().getFullYear() - 12));
    expect(refusal()).toBeOnTheScreen();

    type('19a85');
    expect(writes()).toEqual([null, 1985]);
    expect(refusal()).toBeNull();
  });

  test('refuses three digits only when the edit ends', () => {
    render(<Year />);
    type('199');
    expect(writes()).toEqual([]);

    leave();
    expect(writes()).toEqual([null]);
    expect(refusal()).toBeOnTheScreen();
  });
});
