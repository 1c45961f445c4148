import type { ImageStyle, StyleProp } from 'react-native';

/** A picture that only decorates: the text beside it is its label. */
export interface PictureProps {
  /** An address, or a bundled drawing, which the phone's bundler numbers. */
  source: { uri: string } | number;
  fit: 'cover' | 'contain';
  /** How long it takes to appear once it has loaded. */
  fadeMs?: number;
  onLoad?(): void;
  onError?(): void;
  style?: StyleProp<ImageStyle>;
  testID?: string;
}
