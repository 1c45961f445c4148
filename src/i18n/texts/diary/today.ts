/*
 * Gives the diary's day view its wording in English and Greek, as fixed strings plus two
 * functions. A meal slot name is looked up in a map built once at load, with the general word for
 * a meal as the fallback. Meal counts go to counted with a singular and a plural form. The Greek
 * table is typed from the English one, so a key added to or dropped from one side alone fails type
 * checking.
 */
import { counted } from '../../grammar';

/**
 * A Map answers undefined for a key it was not given. A plain object would also find inherited
 * names, so a slot called 'constructor' would get a function instead of the fallback word.
 */
const SLOTS_EN = new Map(Object.entries({ breakfast: 'Breakfast', lunch: 'Lunch', dinner: 'Dinner', snack: 'Snack' }));
/**
 * Needs the same four keys as the English map. Nothing in the types ties the two together, and a
 * slot missing here would quietly show as 'Γεύμα'.
 */
const SLOTS_EL = new Map(
  Object.entries({ breakfast: 'Πρωινό', lunch: 'Μεσημεριανό', dinner: 'Βραδινό', snack: 'Σνακ' }),
);

const en = {
  meal: 'Meal',
  // Accepts any string, and the match is exact and case-sensitive: 'lunch' gives 'Lunch', while
  // 'Lunch' or 'brunch' misses the map and gives 'Meal'.
  slot: (slot: string) => SLOTS_EN.get(slot) ?? 'Meal',
  // The text writes no number itself; counted receives the count along with both word forms.
  mealsCount: (count: number) => counted(count, 'meal', 'meals'),
  identifying: 'Identifying…',
  guessingMeal: 'Guessing food and portion…',

  queuedNote: 'Waiting to be read. It will try again on its own.',
  identifyFail: 'Couldn’t identify this. Tap to add foods.',
  identifyFailShort: 'Couldn’t identify this.',
  identifyNoReader: 'No AI reader is set up. Tap to add foods.',
  checkThis: 'Check this',
  deleteMeal: 'Delete meal',
  mealDeleted: 'Meal deleted',

  previousDay: 'Previous day',
  nextDay: 'Next day',
  mealsHeading: 'Meals',
  emptyDayTitle: 'Nothing logged this day',
  diaryLoadError: 'Couldn’t load this day’s diary.',
  firstPullFailed: 'Your diary hasn’t reached this device yet. Anything you logged before is still in your account.',
  offlineNote: 'You are offline. Meals are saved here and sync when you are back.',
  mealNeedsFoods: 'One meal still needs foods added. Tap the card.',
  todayIdeas: 'Ideas for what to eat',

  summaryEaten: 'Eaten',
  summaryEatenInRing: 'eaten',
  summaryLeft: 'left',
  summaryUnder: 'left over',
  summaryOver: 'over',

  logSheetTitle: 'Log food',
  openCamera: 'Open camera',
  logWaysTitle: 'Log what you ate',
  logWaysBody: 'Saved straight away, and you can edit it later.',
  logWaysPastTitle: 'Nothing logged this day',
  logWaysPastBody: 'Search and describe save on this day. A photo always saves on today.',
  logWayPhoto: 'Photograph',
  logWayPhotoHint: 'Snap the plate; the foods fill in',
  logWayScan: 'Scan a barcode',
  logWayScanHint: 'The exact pack, with its own label',
  logWaySearch: 'Search foods',
  logWaySearchHint: 'Greek dishes and supermarket products',
  logWayDescribe: 'Describe it',
  logWayDescribeHint: 'In your own words, Greek or English',
};

const el: typeof en = {
  meal: 'Γεύμα',
  // The parameter type comes from typeof en. 'dinner' gives 'Βραδινό', and an unknown slot gives
  // the same word as the meal text above, written out again here.
  slot: (slot) => SLOTS_EL.get(slot) ?? 'Γεύμα',
  mealsCount: (count) => counted(count, 'γεύμα', 'γεύματα'),
  identifying: 'Αναγνώριση…',
  guessingMeal: 'Μαντεύει τροφή και μερίδα…',

  queuedNote: 'Περιμένει ανάλυση. Θα γίνει αυτόματα νέα προσπάθεια.',
  identifyFail: 'Δεν αναγνωρίστηκε. Πάτα για να προσθέσεις τροφές.',
  identifyFailShort: 'Δεν αναγνωρίστηκε.',
  identifyNoReader: 'Δεν έχει ρυθμιστεί ανάλυση AI. Πάτα για να προσθέσεις τροφές.',
  checkThis: 'Θέλει έλεγχο',
  deleteMeal: 'Διαγραφή γεύματος',
  mealDeleted: 'Το γεύμα διαγράφηκε',

  previousDay: 'Προηγούμενη μέρα',
  nextDay: 'Επόμενη μέρα',
  mealsHeading: 'Γεύματα',
  emptyDayTitle: 'Καμία καταγραφή αυτή τη μέρα',
  diaryLoadError: 'Το ημερολόγιο αυτής της μέρας δεν φορτώθηκε.',
  firstPullFailed:
    'Το ημερολόγιό σου δεν έχει φτάσει ακόμη σε αυτή τη συσκευή. Ό,τι έχεις καταγράψει παραμένει στον λογαριασμό σου.',
  offlineNote: 'Είσαι εκτός σύνδεσης. Τα γεύματα αποθηκεύονται εδώ και θα συγχρονιστούν μόλις συνδεθείς.',
  mealNeedsFoods: 'Από ένα γεύμα λείπουν ακόμη οι τροφές. Πάτα την κάρτα του.',
  todayIdeas: 'Ιδέες για φαγητό',

  summaryEaten: 'Έφαγες',
  summaryEatenInRing: 'έφαγες',
  summaryLeft: 'ακόμη',
  summaryUnder: 'περίσσεψαν',
  summaryOver: 'παραπάνω',

  logSheetTitle: 'Καταγραφή φαγητού',
  openCamera: 'Άνοιγμα κάμερας',
  logWaysTitle: 'Κατάγραψε τι έφαγες',
  logWaysBody: 'Αποθηκεύεται αμέσως και μπορείς να το αλλάξεις αργότερα.',
  logWaysPastTitle: 'Καμία καταγραφή αυτή τη μέρα',
  logWaysPastBody: 'Ό,τι αναζητήσεις ή περιγράψεις μπαίνει σε αυτή τη μέρα. Η φωτογραφία μπαίνει πάντα στη σημερινή.',
  logWayPhoto: 'Φωτογραφία',
  logWayPhotoHint: 'Φωτογράφισε το πιάτο· οι τροφές μπαίνουν μόνες τους',
  logWayScan: 'Σκανάρισμα barcode',
  logWayScanHint: 'Το συγκεκριμένο προϊόν, με την ετικέτα του',
  logWaySearch: 'Αναζήτηση τροφών',
  logWaySearchHint: 'Ελληνικά φαγητά και προϊόντα σούπερ μάρκετ',
  logWayDescribe: 'Περιγραφή',
  logWayDescribeHint: 'Με δικά σου λόγια, ελληνικά ή αγγλικά',
};

/** The Today screen and its meal cards. */
export const today = { en, el };
