/**
 * Holds the English and Greek wording for taking a meal photo or scanning a barcode, and for what
 * can go wrong on the way. Camera problems are told apart by what the person can still do: a
 * refusal that can be asked again, a block that only the device or browser settings lift, and a
 * camera that did not open. Each of the three also points to choosing a photo instead. Photo
 * problems likewise have a text per cause, with its own advice.
 */
const en = {
  cameraModes: 'Camera mode',
  modePhoto: 'Photo',
  modeBarcode: 'Barcode',
  plateHint: 'Fit the whole plate in the frame',
  shutter: 'Shutter',
  logging: 'Logging…',
  library: 'Library',
  oneShutter: 'One shutter logs it',
  captureNativeBody: 'No confirm screen. The plate is saved, then foods are guessed.',

  cameraAskAgainNote: 'The camera was not allowed. Press Try again to be asked once more, or choose a photo.',
  cameraDenied:
    'Camera access is blocked. Allow it in the settings of your device or browser. You can still choose a photo from the library.',
  cameraOpenFail: 'Could not open the camera. Try the library.',

  photoTooSmall: 'That photo is too small. Fill the frame with the plate.',
  photoUnreadable: 'Could not use that photo. Try another picture of the plate.',
  photoTooLarge: 'That photo is too large. Try again closer to the plate.',
  logTooSoon: 'Wait a moment before logging another plate.',
  logTooShort: 'Say a little more about what you ate.',
  couldNotLogPhoto: 'Could not log that photo.',
};

/**
 * The note for asking again quotes the button "Δοκίμασε ξανά", as the English one names "Try
 * again". The button's label and this note have to change together, or the person is sent to a
 * button they cannot find.
 */
const el: typeof en = {
  cameraModes: 'Λειτουργία κάμερας',
  modePhoto: 'Φωτογραφία',
  modeBarcode: 'Barcode',
  plateHint: 'Βάλε όλο το πιάτο στο κάδρο',
  shutter: 'Λήψη',
  logging: 'Το καταγράφω…',
  library: 'Συλλογή',
  oneShutter: 'Μία λήψη και καταγράφηκε',
  captureNativeBody: 'Χωρίς επιβεβαίωση. Το πιάτο αποθηκεύεται και μετά αναγνωρίζονται οι τροφές.',

  cameraAskAgainNote:
    'Δεν δόθηκε άδεια για την κάμερα. Πάτα «Δοκίμασε ξανά» για να τη δώσεις ή διάλεξε μια φωτογραφία.',
  cameraDenied:
    'Η πρόσβαση στην κάμερα είναι μπλοκαρισμένη. Δώσε άδεια από τις ρυθμίσεις της συσκευής ή του browser. Μπορείς πάντως να διαλέξεις φωτογραφία από τη συλλογή.',
  cameraOpenFail: 'Η κάμερα δεν άνοιξε. Δοκίμασε από τη συλλογή.',

  photoTooSmall: 'Η φωτογραφία είναι πολύ μικρή. Γέμισε το κάδρο με το πιάτο.',
  photoUnreadable: 'Αυτή η φωτογραφία δεν διαβάζεται. Δοκίμασε άλλη φωτογραφία του πιάτου.',
  photoTooLarge: 'Η φωτογραφία είναι πολύ μεγάλη. Δοκίμασε ξανά πιο κοντά στο πιάτο.',
  logTooSoon: 'Περίμενε λίγο πριν καταγράψεις άλλο πιάτο.',
  logTooShort: 'Περίγραψε λίγο πιο αναλυτικά τι έφαγες.',
  couldNotLogPhoto: 'Η φωτογραφία δεν καταγράφηκε.',
};

/** The camera and the photos it takes. */
export const capture = { en, el };
