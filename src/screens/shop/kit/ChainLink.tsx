import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { cloudApiUrl } from '@/lib/cloud/client';
import { chainProductPath, chainSearchUrl, type LinkedProduct } from '@/lib/prices/chainLinks';
import { openOutside } from '@/platform/links/openOutside';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { colors } from '@/ui/theme/tokens';

interface ChainLinkProps extends LinkedProduct {
  /** The chain's id. */
  retailer: string;
  /** The chain's display name. */
  chain: string;
  /** The shelf product. */
  id: string;
}

/** Leads to the product in the chain's web shop. Without a link it keeps its room, so that the lines stay aligned. */
export function ChainLink({ retailer, chain, id, ...product }: ChainLinkProps) {
  const t = useT();
  const productPath = chainProductPath(retailer, id);
  const address = productPath ? cloudApiUrl(productPath) : chainSearchUrl(retailer, product);
  if (!address) return <View style={styles.box} />;

  return (
    <Touchable
      role="link"
      aria-label={productPath ? t.pricesAtChain(chain) : t.pricesSearchAtChain(chain)}
      onPress={() => openOutside(address)}
      hitSlop={8}
      pressedOpacity={0.5}
      style={styles.box}
    >
      <Icon name={productPath ? 'open-outline' : 'search-outline'} size={15} color={colors.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center' },
});
