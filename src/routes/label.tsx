export { LabelScreen as default } from '@/screens/barcode/label/LabelScreen';
