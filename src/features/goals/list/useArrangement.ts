import { useState } from 'react';
import { arrangeGoals, NOTHING_ARRANGED, type Options } from './arrangeGoals';
import type { Delivery } from './useGoals';

interface Timing {
  /** While a goal's dialog is open, the list behind it must not move. */
  isHeld: boolean;
  /** A new one arranges the goals anew. */
  occasion: string | undefined;
}

/** The blocks of a list. Goals keep their places from the server's first answer on, until a category is chosen. */
export function useArrangement(delivery: Delivery, options: Options, { isHeld, occasion }: Timing) {
  const [chosen, setChosen] = useState<string>();
  const [last, setLast] = useState(() => ({
    delivery,
    occasion,
    arrangement: arrangeGoals(delivery.goals, options),
  }));

  let { arrangement } = last;
  const isNewOccasion = !isHeld && last.occasion !== occasion;
  if (last.delivery !== delivery || isNewOccasion) {
    const keepsPlaces = last.delivery.confirmed && !isNewOccasion;
    const before = keepsPlaces ? arrangement : { ...NOTHING_ARRANGED, category: chosen };
    arrangement = arrangeGoals(delivery.goals, options, before);
    setLast({ delivery, occasion: isHeld ? last.occasion : occasion, arrangement });
  }

  function choose(category: string) {
    const before = { ...NOTHING_ARRANGED, categories: arrangement.categories, category };
    setChosen(category);
    setLast({ ...last, delivery, arrangement: arrangeGoals(delivery.goals, options, before) });
  }

  return { ...arrangement, choose };
}
