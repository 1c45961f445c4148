export { TodayScreen as default } from '@/screens/diary/TodayScreen';
