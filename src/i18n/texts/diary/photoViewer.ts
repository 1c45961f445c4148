/**
 * Holds the two photo viewer texts in English and Greek, with Greek checked against English.
 */
const en = {
  photoUnavailable: 'That photo is not on this device yet.',
  editMeal: 'Edit meal',
};

const el: typeof en = {
  photoUnavailable: 'Η φωτογραφία δεν είναι ακόμη σε αυτή τη συσκευή.',
  editMeal: 'Επεξεργασία γεύματος',
};

/** A meal's photo, full screen. */
export const photoViewer = { en, el };
