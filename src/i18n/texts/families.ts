import { adminCost } from './admin/adminCost';
import { adminEvidence } from './admin/adminEvidence';
import { adminHome } from './admin/adminHome';
import { adminKit } from './admin/adminKit';
import { adminMarks } from './admin/adminMarks';
import { adminPeople } from './admin/adminPeople';
import { adminReadings } from './admin/adminReadings';
import { adminReview } from './admin/adminReview';
import { adminShell } from './admin/adminShell';
import { adminUsage } from './admin/adminUsage';
import { analysis } from './analysis/analysis';
import { capture } from './analysis/capture';
import { inWords } from './analysis/inWords';
import { voice } from './analysis/voice';
import { account } from './app/account';
import { calendar } from './app/calendar';
import { common } from './app/common';
import { feedback } from './app/feedback';
import { install } from './app/install';
import { settings } from './app/settings';
import { shell } from './app/shell';
import { signIn } from './app/signIn';
import { updates } from './app/updates';
import { label } from './barcode/label';
import { labelForm } from './barcode/labelForm';
import { labelSending } from './barcode/labelSending';
import { pack } from './barcode/pack';
import { proposals } from './barcode/proposals';
import { scanner } from './barcode/scanner';
import { teaching } from './barcode/teaching';
import { effort } from './body/effort';
import { effortReasons } from './body/effortReasons';
import { goal } from './body/goal';
import { goalPage } from './body/goalPage';
import { health } from './body/health';
import { journey } from './body/journey';
import { pace } from './body/pace';
import { plan } from './body/plan';
import { planForm } from './body/planForm';
import { progress } from './body/progress';
import { progressPhotos } from './body/progressPhotos';
import { progressStart } from './body/progressStart';
import { target } from './body/target';
import { addFood } from './diary/addFood';
import { crepe } from './diary/crepe';
import { log } from './diary/log';
import { meal } from './diary/meal';
import { photoViewer } from './diary/photoViewer';
import { portions } from './diary/portions';
import { today } from './diary/today';
import { care } from './food/care';
import { nutrients } from './food/nutrients';
import { quality } from './food/quality';
import { qualityReasons } from './food/qualityReasons';
import { ideas } from './ideas/ideas';
import { recipes } from './ideas/recipes';
import { aisles } from './shop/aisles';
import { basket } from './shop/basket';
import { credits } from './shop/credits';
import { household } from './shop/household';
import { product } from './shop/product';
import { shop } from './shop/shop';

/** A key belongs to one family only. */
export const FAMILIES = [
  adminCost,
  adminEvidence,
  adminHome,
  adminMarks,
  adminKit,
  adminPeople,
  adminReadings,
  adminReview,
  adminShell,
  adminUsage,
  analysis,
  capture,
  inWords,
  voice,
  account,
  calendar,
  common,
  feedback,
  install,
  settings,
  shell,
  signIn,
  updates,
  label,
  labelForm,
  labelSending,
  pack,
  proposals,
  scanner,
  teaching,
  effort,
  effortReasons,
  goal,
  goalPage,
  health,
  journey,
  pace,
  plan,
  planForm,
  progress,
  progressPhotos,
  progressStart,
  target,
  addFood,
  crepe,
  log,
  meal,
  photoViewer,
  portions,
  today,
  care,
  nutrients,
  quality,
  qualityReasons,
  ideas,
  recipes,
  aisles,
  basket,
  credits,
  household,
  product,
  shop,
] as const;
