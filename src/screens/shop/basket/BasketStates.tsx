/*
 * Stands in for the basket's content in two cases: while it loads and when it holds nothing. The
 * loading state puts placeholders into the same three slots of Sections that take real content, so
 * they change between one and two columns by the same rule. The empty state shows a message and
 * two buttons, and leaves what they do to the callbacks it is given.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icon/Icon';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { colors, radius, space } from '@/ui/theme/tokens';
import { LINE_PHOTO } from './lines/LineRow';
import { LineSkeletons } from './lines/LineSkeletons';
import { Section, Sections } from './Sections';
import { SavedBasketsButton } from './saved/SavedBasketsButton';

/**
 * Caps the placeholder rows: a basket of 3 lines gets 3 of them, one of 40 gets 6.
 */
const SKELETON_LINES = 6;

interface BasketLoadingProps {
  /**
   * Has to be a whole number, zero or more: below the cap it reaches Array() in LineSkeletons as
   * it is, and a negative or fractional length throws a RangeError there. Zero gives a section
   * with its title only.
   */
  lines: number;
}

export function BasketLoading({ lines }: BasketLoadingProps) {
  const t = useT();
  return (
    <Loading label={t.shopLoading}>
      <Sections
        where={
          <Section title={t.basketWhere}>
            <Skeleton height={96} />
          </Section>
        }
        products={
          <Section title={t.basketItems}>
            <LineSkeletons count={Math.min(lines, SKELETON_LINES)} photo={LINE_PHOTO} />
          </Section>
        }
        others={
          <Section title={t.basketOthers} minor>
            <Skeleton height={50} />
            <Skeleton height={50} />
            <Skeleton height={50} />
          </Section>
        }
      />
    </Loading>
  );
}

interface BasketEmptyProps {
  onSearch: () => void;
  onSavedBaskets: () => void;
}

export function BasketEmpty({ onSearch, onSavedBaskets }: BasketEmptyProps) {
  const t = useT();
  return (
    <View style={styles.empty}>
      <View style={styles.badge}>
        <Icon name="basket-outline" size={34} color={colors.olive} />
      </View>
      <Muted style={styles.message}>{t.basketEmpty}</Muted>
      <Button label={t.basketSearch} onPress={onSearch} />
      <SavedBasketsButton onPress={onSavedBaskets} />
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: space.md, paddingVertical: space.xl },
  badge: { padding: space.md, borderRadius: radius.pill, backgroundColor: colors.oliveSoft },
  message: { maxWidth: 340, textAlign: 'center' },
});
