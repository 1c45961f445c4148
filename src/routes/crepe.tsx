export { CrepeScreen as default } from '@/screens/diary/crepe/CrepeScreen';
