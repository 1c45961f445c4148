/**
 * Words the form for sending a comment with an optional picture, in English and Greek: the prompt,
 * the image controls, and the result. The thanks and the intro both promise answers by email, so
 * they have to change together if replies ever go elsewhere.
 */
const en = {
  feedbackTitle: 'Send feedback',
  feedbackRowHint: 'An idea, a bug, a word — with a screenshot if it helps',
  feedbackIntro:
    'Tell us what works, what does not, or what you would like. Add a screenshot if it shows what you mean. We answer by email.',
  feedbackPlaceholder: 'What is it about?',
  feedbackAddImage: 'Add a screenshot or photo',
  feedbackRemoveImage: 'Remove the image',
  feedbackSend: 'Send',
  feedbackThanks: 'Thank you — it has been sent. If it needs an answer, it will come to your email.',
  feedbackFailed: 'It could not be sent. Try again in a moment.',
  couldNotAddPhoto: 'Could not add photo.',
};

/**
 * Written in the familiar singular, as the other Greek tables are, so new texts should address one
 * person the same way. The failure text asks for another try shortly, which fits a passing fault
 * and not a message refused for good.
 */
const el: typeof en = {
  feedbackTitle: 'Στείλε σχόλια',
  feedbackRowHint: 'Μια ιδέα, ένα πρόβλημα, δυο λόγια — με screenshot αν βοηθά',
  feedbackIntro:
    'Πες μας τι δουλεύει καλά, τι όχι και τι θα ήθελες. Βάλε ένα screenshot αν δείχνει αυτό που εννοείς. Απαντάμε με email.',
  feedbackPlaceholder: 'Τι θέλεις να μας πεις;',
  feedbackAddImage: 'Βάλε screenshot ή φωτογραφία',
  feedbackRemoveImage: 'Αφαίρεση της εικόνας',
  feedbackSend: 'Αποστολή',
  feedbackThanks: 'Ευχαριστούμε — στάλθηκε. Αν χρειάζεται απάντηση, θα έρθει στο email σου.',
  feedbackFailed: 'Δεν στάλθηκε. Δοκίμασε ξανά σε λίγο.',
  couldNotAddPhoto: 'Η φωτογραφία δεν προστέθηκε.',
};

/** The feedback screen. */
export const feedback = { en, el };
