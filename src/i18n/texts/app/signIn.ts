const en = {
  signIn: 'Sign in',
};

const el: typeof en = {
  signIn: 'Σύνδεση',
};

/** Signing in, joining and the welcome screen. */
export const signIn = { en, el };
