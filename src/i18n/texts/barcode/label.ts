const en = {
  labelTitleNew: 'Add this pack',

  labelBarcode: (barcode: string) => `Barcode ${barcode}`,
  labelReading: 'Reading the label…',
  labelGrams: (nutrient: string) => `${nutrient} (g)`,
  labelSave: 'Send',

  labelSaveFailed: 'It could not be sent. Check your connection and try again.',
};

const el: typeof en = {
  labelTitleNew: 'Προσθήκη συσκευασίας',

  labelBarcode: (barcode) => `Barcode ${barcode}`,
  labelReading: 'Διαβάζω την ετικέτα…',
  labelGrams: (nutrient) => `${nutrient} (g)`,
  labelSave: 'Αποστολή',

  labelSaveFailed: 'Δεν στάλθηκε. Έλεγξε τη σύνδεσή σου και δοκίμασε ξανά.',
};

/** Reading and sending a nutrition label. */
export const label = { en, el };
