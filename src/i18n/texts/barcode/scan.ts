const en = {
  packTitle: 'Which product is it?',

  packReading: 'Looking for it on the shelf…',

  scanCameraNeeded: 'Velmaris needs the camera to read a barcode.',
  scanTypePlaceholder: '5201234567894',
  scanFound: 'Got it',
  scanTeach: 'Which product is this?',
};

const el: typeof en = {
  packTitle: 'Ποιο προϊόν είναι;',

  packReading: 'Το ψάχνουμε στο ράφι…',

  scanCameraNeeded: 'Το Velmaris χρειάζεται την κάμερα για να διαβάσει barcode.',
  scanTypePlaceholder: '5201234567894',
  scanFound: 'Το βρήκα',
  scanTeach: 'Ποιο προϊόν είναι;',
};

/** The scanner, and finding the product of an unknown pack. */
export const scan = { en, el };
