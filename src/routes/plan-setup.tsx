export { PlanSetupScreen as default } from '@/screens/progress/setup/PlanSetupScreen';
