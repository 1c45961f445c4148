const en = {
  modeBarcode: 'Barcode',
};

const el: typeof en = {
  modeBarcode: 'Barcode',
};

/** The camera and the photos it takes. */
export const capture = { en, el };
