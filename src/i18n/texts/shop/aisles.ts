const en = {
  aisleProducts: (count: string) => `${count} products`,
};

const el: typeof en = {
  aisleProducts: (count) => `${count} προϊόντα`,
};

/** The sections and aisles of the price shelf. */
export const aisles = { en, el };
