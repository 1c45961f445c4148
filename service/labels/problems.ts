/*
 * Holds what a user is told when photos give no reading, in each language. The Greek texts take
 * their type from the English ones, so a sentence that is missing in Greek does not compile.
 */
import type { UiLocale } from '@/i18n/locale';

const en = {
  noModel: 'This server is not set up to read photos. You can type the numbers from the pack.',
  noTable: 'No nutrition table could be read in the photos. Try closer and without glare, or type the numbers.',
  noName: 'No name or brand could be read in the photo.',
};

const el: typeof en = {
  noModel: 'Αυτός ο server δεν έχει ρυθμιστεί να διαβάζει φωτογραφίες. Μπορείς να γράψεις τις τιμές από τη συσκευασία.',
  noTable:
    'Δεν διαβάστηκε διατροφικός πίνακας στις φωτογραφίες. Δοκίμασε από πιο κοντά, χωρίς αντανακλάσεις, ή γράψε τις τιμές.',
  noName: 'Δεν διαβάστηκε όνομα ή μάρκα στη φωτογραφία.',
};

/** The app shows these as they are. */
export const PROBLEMS: Record<UiLocale, typeof en> = { en, el };
