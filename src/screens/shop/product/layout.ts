import type { ViewStyle } from 'react-native';
import { detailColumnStyle } from '@/ui/page/columns';

export const PAGE_SIDE = 20;
export const THIN_HEAD_HEIGHT = 48;

/** What the page, its thin head and its dock all line up with. */
export const productColumn = { ...detailColumnStyle, paddingHorizontal: PAGE_SIDE } satisfies ViewStyle;
