export { LogScreen as default } from '@/screens/diary/LogScreen';
