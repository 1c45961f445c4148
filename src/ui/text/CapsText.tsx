import { Children } from 'react';
import { caps } from '@/lib/values/text/caps';
import { Text, type TextProps } from './Text';

/** In place of `textTransform`, which leaves the accents on Greek capitals. */
export function CapsText({ children, ...rest }: TextProps) {
  return <Text {...rest}>{Children.map(children, (child) => (typeof child === 'string' ? caps(child) : child))}</Text>;
}
