/**
 * Words the email sign-in form in English and Greek. The hint promises a 6-digit code and no
 * password, so it has to follow any change to the codes.
 */
const en = {
  signIn: 'Sign in',

  joinTitle: 'Join Velmaris',
  signInHint: 'We’ll email you a 6-digit code — no password needed.',
  signInEmailLabel: 'Email',
  signInSendCode: 'Email me a code',
};

const el: typeof en = {
  signIn: 'Σύνδεση',

  joinTitle: 'Καλώς ήρθες στο Velmaris',
  signInHint: 'Θα σου στείλουμε στο email έναν 6ψήφιο κωδικό — χωρίς συνθηματικό.',
  signInEmailLabel: 'Email',
  signInSendCode: 'Στείλε μου κωδικό',
};

/** Signing in, joining and the welcome screen. */
export const signIn = { en, el };
