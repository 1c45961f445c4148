/*
 * Defines a hairline top border as a reusable style fragment.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/ui/theme/tokens';

export const ruleAbove = { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line } satisfies ViewStyle;
