export { CaptureScreen as default } from '@/screens/analysis/capture/CaptureScreen';
