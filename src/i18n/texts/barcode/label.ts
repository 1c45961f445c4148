const en = {
  labelTitleNew: 'Add this pack',

  labelBarcode: (barcode: string) => `Barcode ${barcode}`,
  labelReading: 'Reading the label…',
  labelGrams: (nutrient: string) => `${nutrient} (g)`,
  labelSave: 'Send',
};

const el: typeof en = {
  labelTitleNew: 'Προσθήκη συσκευασίας',

  labelBarcode: (barcode) => `Barcode ${barcode}`,
  labelReading: 'Διαβάζω την ετικέτα…',
  labelGrams: (nutrient) => `${nutrient} (g)`,
  labelSave: 'Αποστολή',
};

/** Reading and sending a nutrition label. */
export const label = { en, el };
