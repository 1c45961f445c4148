/**
 * Leads a person from a photo of a pack’s front to a matching supermarket product, in English and
 * Greek. The search ends in a list to pick from, in no match, or in a photo that could not be
 * read, and the texts point to the nutrition table as the way on when no product fits. An
 * unreadable photo asks for a better one, while a reader that is down says to come back later,
 * since a new photo would not help. The offer texts come after logging, when the product has only
 * typical values.
 */
const en = {
  packTitle: 'Which product is it?',
  packCameraHint: 'The front of the pack, with its name and size',
  packStart: 'Photograph the front of the pack, with its name and size, and we look for it among supermarket products.',
  packReading: 'Looking for it on the shelf…',
  packReadFailed: 'The photo could not be read. Try again, closer and without glare.',
  packReaderDown: 'Photos can’t be read just now. Try again later, or add the product from its label.',
  packToLabel: 'Add it from its label',

  packPick: 'Is it one of these?',
  packNone: 'We did not find it among supermarket products. Its nutrition table adds it.',
  packOtherSize: 'Another size',
  packNoneOfThese: 'None of these',
  packToTable: 'Photograph the nutrition table',

  packOfferLogged: 'In your diary',
  packOfferTitle: 'Its values here are typical',
  packOfferBody:
    'The values we show for it are typical for this kind of product. Photograph the nutrition table on the pack and send it: once it is checked, everyone sees its real values.',
  packOfferSkip: 'Not now',
};

/**
 * The offer has to make clear that the values shown are typical and that real ones reach everyone
 * only after a check; dropping either half would make the product look measured or the photo look
 * instantly applied. packNone names the nutrition table as what is needed, which leads on to the
 * packToTable action.
 */
const el: typeof en = {
  packTitle: 'Ποιο προϊόν είναι;',
  packCameraHint: 'Η μπροστινή όψη της συσκευασίας, με το όνομα και την ποσότητα',
  packStart:
    'Φωτογράφισε την μπροστινή όψη της συσκευασίας, με το όνομα και την ποσότητα, και θα το ψάξουμε στα προϊόντα των σούπερ μάρκετ.',
  packReading: 'Το ψάχνουμε στο ράφι…',
  packReadFailed: 'Η φωτογραφία δεν διαβάστηκε. Δοκίμασε ξανά, από πιο κοντά και χωρίς αντανακλάσεις.',
  packReaderDown:
    'Η ανάγνωση φωτογραφιών δεν λειτουργεί αυτή τη στιγμή. Δοκίμασε αργότερα ή πρόσθεσε το προϊόν από την ετικέτα του.',
  packToLabel: 'Προσθήκη από την ετικέτα',

  packPick: 'Είναι κάποιο από αυτά;',
  packNone: 'Δεν το βρήκαμε στα προϊόντα των σούπερ μάρκετ. Για να προστεθεί, χρειάζεται ο διατροφικός του πίνακας.',
  packOtherSize: 'Άλλο μέγεθος',
  packNoneOfThese: 'Κανένα από αυτά',
  packToTable: 'Φωτογράφισε τον πίνακα',

  packOfferLogged: 'Στο ημερολόγιό σου',
  packOfferTitle: 'Έχουμε μόνο τυπικές διατροφικές τιμές',
  packOfferBody:
    'Οι διατροφικές τιμές που δείχνουμε είναι τυπικές για αυτό το είδος. Φωτογράφισε τον διατροφικό πίνακα της συσκευασίας και στείλε τον: μόλις ελεγχθεί, όλοι θα βλέπουν τις πραγματικές διατροφικές τιμές του.',
  packOfferSkip: 'Όχι τώρα',
};

/** Finding a product from a photo of its pack. */
export const pack = { en, el };
