export { GoalScreen as default } from '@/screens/progress/goal/GoalScreen';
