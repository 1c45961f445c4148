import { counted, plural } from '../../grammar';

const en = {
  admHomeViews: { summary: 'Summary', usage: 'Usage', cost: 'Cost' },
  admHomeCharts: { people: 'Active people', meals: 'Meals' },
  admHomeFailures: (count: string) => `${count} AI ${count === '1' ? 'failure' : 'failures'} today`,

  admCatalogBehind: (days: number) => (days <= 0 ? 'up to date' : plural(days, '1 day ago', `${days} days behind`)),
  admCatalogPricesLate: (days: number) => `Prices are ${counted(days, 'day', 'days')} behind`,
  admCatalogQueue: (count: number) => `${counted(count, 'scanned barcode waits', 'scanned barcodes wait')} for tonight`,
  admCatalogGone: (count: number) =>
    counted(count, 'barcode link points at a product that left', 'barcode links point at products that left'),
};

const el: typeof en = {
  admHomeViews: { summary: 'Σύνοψη', usage: 'Χρήση', cost: 'Κόστος' },
  admHomeCharts: { people: 'Ενεργοί χρήστες', meals: 'Γεύματα' },
  admHomeFailures: (count) => `${count} ${count === '1' ? 'αποτυχία' : 'αποτυχίες'} AI σήμερα`,

  admCatalogBehind: (days) => (days <= 0 ? 'ενημερωμένες' : plural(days, 'πριν από 1 ημέρα', `${days} ημέρες πίσω`)),
  admCatalogPricesLate: (days) => `Οι τιμές έχουν ${counted(days, 'μέρα', 'μέρες')} καθυστέρηση`,
  admCatalogQueue: (count) =>
    `${counted(count, 'σαρωμένο barcode περιμένει', 'σαρωμένα barcode περιμένουν')} για απόψε`,
  admCatalogGone: (count) =>
    counted(count, 'σύνδεση barcode δείχνει προϊόν που έφυγε', 'συνδέσεις barcode δείχνουν προϊόντα που έφυγαν'),
};

/** The console’s home and the state of the catalog. */
export const adminHome = { en, el };
