const en = {
  voiceListening: 'Listening. Pause when you are done.',
  voiceWorking: 'Writing it down…',
};

const el: typeof en = {
  voiceListening: 'Σε ακούω. Σταμάτα όταν τελειώσεις.',
  voiceWorking: 'Το γράφω…',
};

/** Voice input. */
export const voice = { en, el };
