const en = {
  modeBarcode: 'Barcode',
  couldNotLogPhoto: 'Could not log that photo.',
};

const el: typeof en = {
  modeBarcode: 'Barcode',
  couldNotLogPhoto: 'Δεν μπόρεσε να καταγραφεί η φωτογραφία.',
};

/** The camera and the photos it takes. */
export const capture = { en, el };
