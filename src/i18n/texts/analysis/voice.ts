/**
 * Holds the English and Greek wording for speaking instead of typing, from opening the microphone
 * through listening to writing the words down. Hearing nothing, not understanding, having no voice
 * reader and a blocked microphone each have their own text, as each calls for a different next
 * step.
 */
const en = {
  voiceStart: 'Speak',
  voiceStop: 'Stop listening',
  voiceWaiting: 'Opening the microphone…',
  voiceListening: 'Listening. Pause when you are done.',
  voiceWorking: 'Writing it down…',
  voiceNothing: 'Nothing was heard. Tap the microphone and speak.',
  voiceFailed: 'Could not make that out. Try again, or type it.',
  voiceMissing: 'No voice reader is set up here. Type it, or dictate with your keyboard.',
  voiceDenied: 'The microphone is blocked. Allow it in the settings of your device or browser, then try again.',
};

/**
 * Waiting and listening must stay distinct, because words spoken before the microphone opens would
 * be lost.
 */
const el: typeof en = {
  voiceStart: 'Μίλα',
  voiceStop: 'Τέλος ηχογράφησης',
  voiceWaiting: 'Ανοίγω το μικρόφωνο…',
  voiceListening: 'Σε ακούω. Σταμάτα όταν τελειώσεις.',
  voiceWorking: 'Το γράφω…',
  voiceNothing: 'Δεν ακούστηκε κάτι. Πάτα το μικρόφωνο και μίλα.',
  voiceFailed: 'Δεν το κατάλαβα. Δοκίμασε ξανά ή γράψ’ το.',
  voiceMissing: 'Εδώ δεν έχει ρυθμιστεί αναγνώριση φωνής. Γράψ’ το ή υπαγόρευσέ το από το πληκτρολόγιό σου.',
  voiceDenied:
    'Το μικρόφωνο είναι μπλοκαρισμένο. Δώσε άδεια από τις ρυθμίσεις της συσκευής ή του browser και δοκίμασε ξανά.',
};

/** Voice input. */
export const voice = { en, el };
