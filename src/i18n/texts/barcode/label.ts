/**
 * Guides a person through photographing a pack’s nutrition table and having it read, in English
 * and Greek. Two flows share the texts: the label keys serve adding or fixing a pack, and the
 * shelf keys serve a product that is already listed. They ask for photos in opposite order, table
 * first for a label and front first for a shelf product, where the front shows that it is the same
 * product. When reading fails, the texts tell an unreadable table from a reader that does not work
 * just now and from a daily limit.
 */
const en = {
  labelTitleNew: 'Add this pack',
  labelTitleEdit: 'Fix the numbers',
  labelTitleShelf: 'Nutrition table',
  // Takes the barcode as a string, which keeps leading zeros that a number would lose.
  labelBarcode: (barcode: string) => `Barcode ${barcode}`,

  labelCameraTable: 'Photograph the nutrition table, flat and close',
  labelCameraFront: 'Now the front of the pack',
  labelCameraMore: 'One more if you need it, or Done',
  shelfCameraFront: 'First the front of the pack, with its name',

  labelPhotosBody:
    'Photograph the nutrition table, flat and close enough to read. Add the front of the pack for its name, and the ingredients if they are elsewhere.',
  shelfPhotosBody:
    'First the front of the pack, with its name and brand; then the nutrition table, flat and close enough to read, with the barcode if it is on the same side. The front shows it is this product.',
  shelfPhotosBodyTable:
    'Photograph the nutrition table, flat and close enough to read. If the barcode is on the same side, keep it in the photo too.',
  // The first value is the photos taken and the second the limit: 2 and 4 give “2 of 4 photos”.
  labelPhotoCount: (count: number, max: number) => `${count} of ${max} photos`,
  labelTakePhoto: 'Take a photo',
  labelFromLibrary: 'From your photos',
  labelRemovePhoto: 'Remove this photo',
  labelRead: 'Read the label',
  labelTypeInstead: 'Type the numbers instead',
  scanPhotographLabel: 'Photograph the label',

  labelReading: 'Reading the label…',
  labelUnreadable: 'The nutrition table could not be read.',
  labelReadFailed: 'The label could not be read just now.',
  labelTooMany: 'That is enough for today. Try again tomorrow.',
};

/**
 * «Έτοιμο» in the camera hint is the same word as done in the common table, as “Done” is in
 * English. Reword one and the hint would name a button that reads differently.
 */
const el: typeof en = {
  labelTitleNew: 'Προσθήκη συσκευασίας',
  labelTitleEdit: 'Διόρθωση τιμών',
  labelTitleShelf: 'Διατροφικός πίνακας',
  labelBarcode: (barcode) => `Barcode ${barcode}`,

  labelCameraTable: 'Φωτογράφισε τον διατροφικό πίνακα, ίσια και από κοντά',
  labelCameraFront: 'Τώρα την μπροστινή όψη της συσκευασίας',
  labelCameraMore: 'Άλλη μία αν χρειάζεται, αλλιώς «Έτοιμο»',
  shelfCameraFront: 'Πρώτα την μπροστινή όψη της συσκευασίας, με το όνομα',

  labelPhotosBody:
    'Φωτογράφισε τον διατροφικό πίνακα, ίσια και από κοντά ώστε να διαβάζεται. Πρόσθεσε την μπροστινή όψη της συσκευασίας για το όνομα, καθώς και τα συστατικά αν είναι αλλού.',
  shelfPhotosBody:
    'Πρώτα την μπροστινή όψη της συσκευασίας, με το όνομα και τη μάρκα· μετά τον διατροφικό πίνακα, ίσια και από κοντά ώστε να διαβάζεται, μαζί με το barcode αν είναι στην ίδια πλευρά. Η μπροστινή όψη δείχνει ότι πρόκειται για αυτό το προϊόν.',
  shelfPhotosBodyTable:
    'Φωτογράφισε τον διατροφικό πίνακα, ίσια και από κοντά ώστε να διαβάζεται. Αν το barcode είναι στην ίδια πλευρά, βάλε το κι αυτό στη φωτογραφία.',
  // Greek keeps the order of count and limit, so 2 and 4 give “2 από 4 φωτογραφίες”.
  labelPhotoCount: (count, max) => `${count} από ${max} φωτογραφίες`,
  labelTakePhoto: 'Βγάλε φωτογραφία',
  labelFromLibrary: 'Από τη συλλογή',
  labelRemovePhoto: 'Αφαίρεση φωτογραφίας',
  labelRead: 'Διάβασε την ετικέτα',
  labelTypeInstead: 'Γράψε τις τιμές με το χέρι',
  scanPhotographLabel: 'Φωτογράφισε την ετικέτα',

  labelReading: 'Διαβάζω την ετικέτα…',
  labelUnreadable: 'Ο διατροφικός πίνακας δεν διαβάστηκε.',
  labelReadFailed: 'Η ετικέτα δεν μπορεί να διαβαστεί αυτή τη στιγμή.',
  labelTooMany: 'Έφτασες το όριο για σήμερα. Δοκίμασε ξανά αύριο.',
};

/** Photographing and reading a nutrition label. */
export const label = { en, el };
