export { DayScoreScreen as default } from '@/screens/diary/DayScoreScreen';
