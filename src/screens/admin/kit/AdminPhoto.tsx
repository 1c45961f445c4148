import { Image } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAdminPhoto } from '@/lib/admin/useAdminPhoto';
import { cookieMedia } from '@/platform/links/cookieMedia';
import { Touchable } from '@/ui/controls/Touchable';
import { colors, radius } from '@/ui/theme/tokens';

const FADE_MS = 150;

interface AdminPhotoProps {
  url: string;
  /** Left out when whatever holds the photo names it. */
  label?: string;
  /** The side of a square frame. Without it, `style` sizes the frame. */
  size?: number;
  fit?: 'cover' | 'contain';
  /** In a browser, a press opens the whole picture in a new tab. It needs a label. */
  opens?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A photo that only an admin may see. */
export function AdminPhoto({ url, label = '', size, fit = 'cover', opens, style }: AdminPhotoProps) {
  const source = useAdminPhoto(url);
  const frame = [styles.frame, { width: size, height: size }, style];
  const openInTab = opens && cookieMedia?.openInTab;
  const picture = (
    <Image
      source={source}
      alt={label}
      accessibilityLabel={label}
      contentFit={fit}
      transition={FADE_MS}
      // Somebody else's photo is not left on the operator's disk.
      cachePolicy="memory"
      style={StyleSheet.absoluteFill}
    />
  );

  if (!openInTab) return <View style={frame}>{picture}</View>;
  return (
    <Touchable role="link" aria-label={label} onPress={() => openInTab(url)} pressedOpacity={0.85} style={frame}>
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: radius.sm, backgroundColor: colors.line, overflow: 'hidden' },
});
