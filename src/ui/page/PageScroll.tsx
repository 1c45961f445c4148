import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { usePageBleed } from './usePageBleed';

interface PageScrollProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The side padding between the page and this scroller. */
  inset?: number;
  /** The width of a panel to this scroller's right. */
  beside?: number;
}

export function PageScroll({ inset, beside, style, contentContainerStyle, ...rest }: PageScrollProps) {
  const bleed = usePageBleed(inset, beside);
  return (
    <ScrollView
      {...rest}
      style={[bleed?.style, bleed?.scroll, style]}
      contentContainerStyle={[bleed?.content, contentContainerStyle]}
    />
  );
}
