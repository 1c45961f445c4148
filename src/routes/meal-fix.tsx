export { MealFixScreen as default } from '@/screens/analysis/fix/MealFixScreen';
