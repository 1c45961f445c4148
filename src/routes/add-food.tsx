export { AddFoodScreen as default } from '@/screens/diary/addFood/AddFoodScreen';
