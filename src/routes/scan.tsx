export { ScanScreen as default } from '@/screens/barcode/ScanScreen';
