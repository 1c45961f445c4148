/*
 * Switches between the body chart and the food chart, starting from the view parameter of the
 * route. The choice lives in local state, which both the switch and a changed parameter can set.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { useT } from '@/i18n/useT';
import { useParam } from '@/shell/navigation/useParam';
import { Segmented } from '@/ui/controls/Segmented';
import { BodyProgress } from './body/BodyProgress';
import { FoodProgress } from './food/FoodProgress';

/**
 * Anything but 'food', an empty or unknown name included, means the body.
 */
function viewNamed(name: string): 'body' | 'food' {
  return name === 'food' ? 'food' : 'body';
}

/** The body's chart or the food's. A link can ask for either; the switch leaves the address as it is. */
export function ProgressViews(body: ComponentProps<typeof BodyProgress>) {
  const t = useT();
  const requested = useParam('view');
  const [view, setView] = useState(viewNamed(requested));

  // Follows a link that arrives while the page is already mounted, when the initial state no
  // longer applies. An empty parameter is ignored, so it does not undo the user's choice.
  useEffect(() => {
    if (requested) setView(viewNamed(requested));
  }, [requested]);

  return (
    <>
      <Segmented
        options={[
          { value: 'body', label: t.viewBody },
          { value: 'food', label: t.progressFoodTitle },
        ]}
        value={view}
        onChange={setView}
      />
      {view === 'food' ? <FoodProgress /> : <BodyProgress {...body} />}
    </>
  );
}
