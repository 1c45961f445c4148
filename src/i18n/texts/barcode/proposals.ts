const en = {
  myProposalsTitle: 'What you sent',

  proposalKinds: {
    label: 'Label',
    link: 'Barcode',
    report: 'Not this product',
    shelf: 'Supermarket product’s table',
  },
};

const el: typeof en = {
  myProposalsTitle: 'Όσα έστειλες',

  proposalKinds: {
    label: 'Ετικέτα',
    link: 'Barcode',
    report: 'Δεν είναι αυτό το προϊόν',
    shelf: 'Πίνακας προϊόντος σούπερ μάρκετ',
  },
};

/** What became of what the user sent. */
export const proposals = { en, el };
