/*
 * Finds the food for the route's id and shows its page, or what stands in for it. `useProductFood`
 * has three outcomes here: a food, null when there is none, and undefined while that is still
 * open, which shows the placeholders. The close button is drawn in all three, so there is a way
 * out even when loading fails.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { useProductFood } from '@/lib/prices/product/useProductFood';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { useParam } from '@/shell/navigation/useParam';
import { EmptyState } from '@/ui/notices/EmptyState';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Screen } from '@/ui/page/Screen';
import { space } from '@/ui/theme/tokens';
import { ShelfUnavailable } from '../kit/ShelfUnavailable';
import { CloseButton } from './CloseButton';
import { productColumn } from './layout';
import { ProductPage } from './ProductPage';
import { scanAnother } from './productLinks';

const CLOSE_BUTTON_ROOM = 72;

interface ProductScreenProps {
  /** Opened from the shop, by the id of a shelf row. */
  shop?: boolean;
}

/** One food: its score, its nutrition and its prices. */
export function ProductScreen({ shop = false }: ProductScreenProps) {
  const id = useParam('id');
  // The key remounts everything below when the id changes, so that state such as an opened
  // breakdown or a running lookup does not pass from one product to the next.
  return <Product key={id} id={id} shop={shop} />;
}

function Product({ id, shop }: { id: string; shop: boolean }) {
  const { top } = useSafeAreaInsets();
  const food = useProductFood(id, shop);
  // Outside the shop a missing food leads to scanning another one; in the shop it may also mean
  // that the shelf itself failed to load.
  const Absent = shop ? NotOnShelf : Missing;

  return (
    <Screen immersive>
      <CloseButton shop={shop} foodId={food?.id} />
      {food ? (
        <ProductPage opened={food} shop={shop} />
      ) : (
        <View style={[productColumn, { paddingTop: top + CLOSE_BUTTON_ROOM }]}>
          {food === null ? <Absent /> : <Placeholders />}
        </View>
      )}
    </Screen>
  );
}

function Placeholders() {
  return (
    <Loading style={styles.placeholders}>
      <Skeleton height={96} />
      <Skeleton height={180} />
      <Skeleton height={240} />
    </Loading>
  );
}

function Missing() {
  const t = useT();
  const action = { label: t.productScanAnother, onPress: scanAnother };
  return <EmptyState icon="barcode-outline" title={t.productMissing} action={action} />;
}

function NotOnShelf() {
  const t = useT();
  // Only the screen's own reader loads: one that mounts on a failure would start it anew, without end.
  const { data: shelf, refetch } = useShelf(false);
  // Without a shelf nothing can be said about the product, so a retry is offered. Only a loaded
  // shelf justifies the message that the product is not listed.
  if (!shelf) return <ShelfUnavailable onRetry={() => void refetch()} />;
  return <EmptyState icon="basket-outline" title={t.productUnlisted} />;
}

const styles = StyleSheet.create({
  placeholders: { gap: space.md },
});
