export { ProgressCompareScreen as default } from '@/screens/progress/photos/ProgressCompareScreen';
