const en = {
  account: 'Account',
};

const el: typeof en = {
  account: 'Λογαριασμός',
};

/** The account screen and its invitations. */
export const account = { en, el };
