/*
 * Lists the rates of each model behind a toggle that starts closed.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { CostOverview } from '@/lib/admin/cost/wire';
import { useFormat } from '@/lib/admin/formats';
import { Muted } from '@/ui/text/Muted';
import { Disclosure } from '../kit/Disclosure';

export function Rates({ prices }: Pick<CostOverview, 'prices'>) {
  const t = useT();
  const { decimal } = useFormat();
  const [open, setOpen] = useState(false);
  // The `default` entry gets no line: keys `default` and `a` leave just `a`.
  const byModel = Object.entries(prices).filter(([model]) => model !== 'default');

  // Each line gives input, audio and output in that order. `decimal` goes straight to `map`, so it
  // also receives the index as a second argument.
  return (
    <View>
      <Disclosure label={open ? t.admRatesHide : t.admRatesShow} open={open} onToggle={() => setOpen(!open)} />
      {open ? (
        <>
          <Muted>{t.admRatesNote}</Muted>
          {byModel.map(([model, { input, audio, output }]) => (
            <Muted key={model}>{`${model}: ${[input, audio, output].map(decimal).join(' / ')}`}</Muted>
          ))}
        </>
      ) : null}
    </View>
  );
}
