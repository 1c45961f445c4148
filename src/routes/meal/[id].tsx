export { MealDetailScreen as default } from '@/screens/diary/meal/MealDetailScreen';
