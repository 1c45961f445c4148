const en = {
  healthFrom: (time: string, store: string) => `From ${store} · updated ${time}`,
};

const el: typeof en = {
  healthFrom: (time, store) => `Από το ${store} · ενημέρωση ${time}`,
};

/** Readings from the phone’s health store. */
export const health = { en, el };
