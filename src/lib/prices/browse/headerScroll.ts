/** The header goes after this much scrolling down. */
const HIDE_AFTER = 56;
/** With less left below, the taller page would spring back and bring the header with it. */
const ROOM_TO_HIDE = 200;
const NEAR_TOP = 8;
const SHOW_AFTER = 48;

export interface HeaderScroll {
  hidden: boolean;
  /** Where the scroll last turned round. */
  anchor: number;
}

export const HEADER_AT_TOP: HeaderScroll = { hidden: false, anchor: 0 };

/** At `y` of a scrollable `range`. In an aisle the header holds the way back, so it returns on any scroll upwards. */
export function headerAfterScroll(last: HeaderScroll, y: number, range: number, inAisle: boolean): HeaderScroll {
  if (last.hidden) {
    const anchor = Math.max(last.anchor, y);
    const shows = y < NEAR_TOP || (inAisle && anchor - y > SHOW_AFTER);
    return shows ? { hidden: false, anchor: y } : { hidden: true, anchor };
  }
  const anchor = Math.min(last.anchor, y);
  const hides = y - anchor > HIDE_AFTER && range - y > ROOM_TO_HIDE;
  return hides ? { hidden: true, anchor: y } : { hidden: false, anchor };
}
