const en = {
  adminTitle: 'Admin',
};

const el: typeof en = {
  adminTitle: 'Διαχείριση',
};

/** The console’s frame, its sign-in, its admins and the words that its pages share. */
export const adminShell = { en, el };
