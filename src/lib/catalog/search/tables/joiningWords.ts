/** Folded words that only join the ones which name a food: in English, in Greek, and in Greek with Latin letters. */
export const JOINING_WORDS: ReadonlySet<string> = new Set('and with in of on for the a an και με σε απο για στο στη στην στα του τησ το τα kai ke me se apo gia sto sti stin sta tou'.split(' '));
