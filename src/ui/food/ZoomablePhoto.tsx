import { useState } from 'react';
import { type PointerEvent, StyleSheet, View } from 'react-native';
import { productPhotosOffered } from '@/lib/catalog/shelf/photoUrl';
import { Touchable } from '../controls/Touchable';
import { colors, radius, shadows, space } from '../theme/tokens';
import { Magnified } from './Magnified';
import { ProductPhoto, type ProductPhotoProps } from './ProductPhoto';

/** Enlarging shows nothing new to someone who can't see the photo, so screen readers and the keyboard pass it by. */
const POINTER_ONLY = { role: undefined, accessible: false, tabIndex: -1, pressedOpacity: 1 } as const;

interface ZoomablePhotoProps extends Pick<ProductPhotoProps, 'id' | 'size' | 'label' | 'fallback'> {
  /** The side of the enlarged photo. */
  zoom: number;
  /** Takes the press, so that the photo never enlarges. */
  onPress?: () => void;
  onZoom?: (open: boolean) => void;
  testID?: string;
}

export function ZoomablePhoto({ zoom, onPress, onZoom, testID, ...photo }: ZoomablePhotoProps) {
  const { id, label } = photo;
  const [open, setOpen] = useState(false);
  const [missingId, setMissingId] = useState<string | null>(null);
  const available = missingId !== id && productPhotosOffered();

  function show(enlarged: boolean) {
    setOpen(enlarged);
    onZoom?.(enlarged);
  }

  // A finger leaves just before its tap lands, and that tap would then reopen the photo beneath.
  function closeBehindMouse({ nativeEvent }: PointerEvent) {
    if (nativeEvent.pointerType === 'mouse') show(false);
  }

  return (
    <View style={open && styles.raised}>
      <Touchable
        {...(onPress ? { 'aria-label': label, pressedOpacity: 0.7 } : POINTER_ONLY)}
        onPress={onPress ?? (() => show(available))}
        testID={testID}
      >
        <ProductPhoto {...photo} onMissing={() => setMissingId(id)} />
      </Touchable>
      {open && available ? (
        <Touchable
          {...POINTER_ONLY}
          onPress={() => show(false)}
          onPointerLeave={closeBehindMouse}
          style={styles.enlarged}
          testID={testID && `${testID}-zoom`}
        >
          <Magnified size={zoom}>{(size) => <SharpeningPhoto id={id} size={size} />}</Magnified>
        </Touchable>
      ) : null}
    </View>
  );
}

/** The cached small image shows at once, and the large one covers it when it arrives. */
function SharpeningPhoto({ id, size }: { id: string; size: number }) {
  return (
    <>
      <ProductPhoto id={id} size={size} fallback={null} />
      <ProductPhoto id={id} size={size} fallback={null} large style={styles.cover} />
    </>
  );
}

const styles = StyleSheet.create({
  raised: { zIndex: 10 },
  enlarged: {
    ...shadows.lift,
    position: 'absolute',
    top: -space.sm,
    left: -space.sm,
    zIndex: 2,
    padding: space.xs,
    borderRadius: radius.md,
    borderWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  cover: { position: 'absolute', top: 0, left: 0, backgroundColor: 'transparent' },
});
