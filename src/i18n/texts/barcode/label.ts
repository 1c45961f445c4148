const en = {
  labelTitleNew: 'Add this pack',
};

const el: typeof en = {
  labelTitleNew: 'Προσθήκη συσκευασίας',
};

/** Reading and sending a nutrition label. */
export const label = { en, el };
