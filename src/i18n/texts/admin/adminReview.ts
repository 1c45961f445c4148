import { plural } from '../../grammar';

const en = {
  admPropLists: { pending: 'Waiting', auto: 'Automatic', history: 'History', gone: 'Gone' },
  admPropStatuses: { pending: 'Waiting', applied: 'Approved', rejected: 'Rejected' },
  admPropOthers: (count: number) =>
    plural(
      count,
      'One more proposal for this barcode is waiting.',
      `${count} more proposals for this barcode are waiting.`,
    ),
};

const el: typeof en = {
  admPropLists: { pending: 'Περιμένουν', auto: 'Αυτόματες', history: 'Ιστορικό', gone: 'Έφυγαν' },
  admPropStatuses: { pending: 'Περιμένει', applied: 'Εγκρίθηκε', rejected: 'Απορρίφθηκε' },
  admPropOthers: (count) =>
    `${plural(count, 'Περιμένει άλλη μία πρόταση', `Περιμένουν άλλες ${count} προτάσεις`)} για αυτό το barcode.`,
};

/** Reviewing proposals and barcode links. */
export const adminReview = { en, el };
