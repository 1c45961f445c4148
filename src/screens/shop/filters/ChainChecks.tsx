/*
 * Lists the chains as checkboxes, under one that stands for all of them. Each press saves the new
 * choice at once, and the boxes are drawn from that saved choice rather than from a state of their
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { toggleChain } from '@/lib/prices/basket/chains';
import { saveChains, useChainChoice } from '@/lib/prices/basket/useChosenChains';
import { useRetailers } from '@/lib/prices/shelf/useRetailers';
import { collate } from '@/lib/values/text/collate';
import { CheckOption } from './CheckOption';

export function ChainChecks() {
  const t = useT();
  // Empty means all chains: then the first box is ticked and no single chain is.
  const chosen = useChainChoice();
  // Sorted by the name shown, not by id.
  const chains = Object.entries(useRetailers()).sort(([, a], [, b]) => collate(a, b));
  const ids = chains.map(([id]) => id);

  return (
    <View style={styles.checks}>
      <CheckOption strong label={t.chainsAll} on={chosen.length === 0} onPress={() => saveChains([])} />
      {chains.map(([id, name]) => (
        <CheckOption
          key={id}
          half
          label={name}
          on={chosen.includes(id)}
          onPress={() => saveChains(toggleChain(chosen, id, ids))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  checks: { flexDirection: 'row', flexWrap: 'wrap' },
});
