const en = {
  modeBarcode: 'Barcode',

  photoTooSmall: 'That photo is too small. Fill the frame with the plate.',
  photoUnreadable: 'Could not use that photo. Try another picture of the plate.',
  photoTooLarge: 'That photo is too large. Try again closer to the plate.',
  logTooSoon: 'Wait a moment before logging another plate.',
  logTooShort: 'Say a little more about what you ate.',
  couldNotLogPhoto: 'Could not log that photo.',
};

const el: typeof en = {
  modeBarcode: 'Barcode',

  photoTooSmall: 'Η φωτογραφία είναι πολύ μικρή. Γέμισε το κάδρο με το πιάτο.',
  photoUnreadable: 'Αυτή η φωτογραφία δεν διαβάζεται. Δοκίμασε άλλη φωτογραφία του πιάτου.',
  photoTooLarge: 'Η φωτογραφία είναι πολύ μεγάλη. Δοκίμασε ξανά πιο κοντά στο πιάτο.',
  logTooSoon: 'Περίμενε λίγο πριν καταγράψεις άλλο πιάτο.',
  logTooShort: 'Πες λίγα παραπάνω για το τι έφαγες.',
  couldNotLogPhoto: 'Η φωτογραφία δεν καταγράφηκε.',
};

/** The camera and the photos it takes. */
export const capture = { en, el };
