import { useState } from 'react';
import { arrangeGoals, NOTHING_ARRANGED, type Options } from './arrangeGoals';
import type { Delivery } from './useGoals';

/**
 * The blocks of a list. Goals keep their places from the server's first answer on, until a category is chosen; while the
 * list is not `settled`, each delivery is arranged anew.
 */
export function useArrangement(delivery: Delivery, options: Options, settled = true) {
  const [chosen, setChosen] = useState<string>();
  const [last, setLast] = useState(() => ({
    delivery,
    arrangement: arrangeGoals(delivery.goals, options),
  }));

  let { arrangement } = last;
  if (last.delivery !== delivery) {
    const before =
      settled && last.delivery.confirmed ? arrangement : { ...NOTHING_ARRANGED, category: chosen };
    arrangement = arrangeGoals(delivery.goals, options, before);
    setLast({ delivery, arrangement });
  }

  function choose(category: string) {
    const before = { ...NOTHING_ARRANGED, categories: arrangement.categories, category };
    setChosen(category);
    setLast({ delivery, arrangement: arrangeGoals(delivery.goals, options, before) });
  }

  return { ...arrangement, choose };
}
