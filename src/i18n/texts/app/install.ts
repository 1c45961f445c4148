const en = {
  installTitle: 'Velmaris on your home screen',
  installStepShare: 'Tap Share',
};

const el: typeof en = {
  installTitle: 'Το Velmaris στην αρχική οθόνη',
  installStepShare: 'Πάτα «Κοινοποίηση»',
};

/** Putting the web app on the home screen. */
export const install = { en, el };
