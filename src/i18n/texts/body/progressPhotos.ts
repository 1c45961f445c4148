/**
 * Names the poses and words the adding, choosing and comparing of progress photos. The pose names
 * double as arguments: the caller passes one in the same language to the functions that build a
 * button's text. The line saying that photos never leave the device describes behaviour kept
 * elsewhere, so a change to how photos are stored has to be carried into both languages.
 */
const en = {
  progressPhoto: 'Progress photo',
  poseFront: 'Front',
  poseSide: 'Side',
  poseBack: 'Back',
  // Inserts the pose as given, capital included: 'Front' reads "Add Front photo".
  addPosePhoto: (pose: string) => `Add ${pose} photo`,
  progressPhotoBody: 'Same lighting and pose next time. Photos never leave this device.',
  chooseFromLibrary: 'Choose from library',
  useSamplePose: 'Use sample pose',
  sampleMissing: 'Sample image missing.',
  sampleFailed: 'Sample failed.',

  compare: 'Compare',
  comparePose: (pose: string) => `Compare ${pose}`,
  earlier: 'Earlier',
  later: 'Later',
  noWeight: 'no weight',
  photosMissing: 'Photos missing',
  photosMissingBody: 'Those progress photos are no longer on this device.',
  poseMismatch: 'Pose mismatch',
  poseMismatchBody: 'Compare only the same pose (front with front, side with side).',
};

/**
 * Mixing tables would compile, since a pose is just a string, so take the pose name and the
 * sentence from the same language.
 */
const el: typeof en = {
  progressPhoto: 'Φωτογραφία προόδου',
  poseFront: 'Μπροστά',
  poseSide: 'Πλάι',
  poseBack: 'Πίσω',
  // The colon lets the pose stand alone as "Νέα φωτογραφία: Πλάι", with no need to bend the word
  // to fit a sentence.
  addPosePhoto: (pose) => `Νέα φωτογραφία: ${pose}`,
  progressPhotoBody:
    'Κράτα το ίδιο φως και την ίδια στάση την επόμενη φορά. Οι φωτογραφίες δεν φεύγουν ποτέ από αυτή τη συσκευή.',
  chooseFromLibrary: 'Επιλογή από τη συλλογή',
  useSamplePose: 'Χρήση δείγματος',
  sampleMissing: 'Η εικόνα του δείγματος λείπει.',
  sampleFailed: 'Το δείγμα δεν φορτώθηκε.',

  compare: 'Σύγκριση',
  comparePose: (pose) => `Σύγκριση: ${pose}`,
  earlier: 'Πριν',
  later: 'Μετά',
  noWeight: 'χωρίς ζύγισμα',
  photosMissing: 'Οι φωτογραφίες λείπουν',
  photosMissingBody: 'Αυτές οι φωτογραφίες προόδου δεν υπάρχουν πια σε αυτή τη συσκευή.',
  poseMismatch: 'Διαφορετική στάση',
  poseMismatchBody: 'Σύγκρινε μόνο την ίδια στάση (μπροστά με μπροστά, πλάι με πλάι).',
};

/** Adding and comparing progress photos. */
export const progressPhotos = { en, el };
