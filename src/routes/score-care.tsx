export { ScoreCareScreen as default } from '@/screens/account/ScoreCareScreen';
