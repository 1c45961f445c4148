export { PhotoViewerScreen as default } from '@/screens/diary/photo/PhotoViewerScreen';
