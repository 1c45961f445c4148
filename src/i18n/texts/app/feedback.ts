const en = {
  feedbackTitle: 'Send feedback',
};

const el: typeof en = {
  feedbackTitle: 'Στείλε σχόλια',
};

/** The feedback screen. */
export const feedback = { en, el };
