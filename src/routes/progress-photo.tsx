export { ProgressPhotoScreen as default } from '@/screens/progress/photos/ProgressPhotoScreen';
