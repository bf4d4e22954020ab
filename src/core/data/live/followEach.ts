/*
 * Joins subscriptions to several sources into one, holding the latest answer of each and passing
 * on the whole set at each delivery once none is missing.
 */
import type { Listener } from '../gateway/database';

type Follow<S, D> = (source: S, next: Listener<D>, fail: (error: Error) => void) => () => void;

/** Follows several sources as one: it answers as soon as all have, and fails with the first that fails. */
export function followEach<S, D>(follow: Follow<S, D>): Follow<S[], D[]> {
  return (sources, next, fail) => {
    const answers = new Map<S, { data: D; confirmed: boolean }>();

    function answer(source: S, data: D, confirmed: boolean) {
      answers.set(source, { data, confirmed });
      if (answers.size < sources.length) return;
      // Read in the order of `sources`, so the result does not depend on which answered first.
      const given = sources.flatMap((each) => answers.get(each) ?? []);
      next(
        given.map((each) => each.data),
        given.every((each) => each.confirmed),
      );
    }

    // With no sources `answer` would never run, and the follower would wait forever.
    if (sources.length === 0) next([], true);
    const stops = sources.map((source) =>
      follow(
        source,
        (data, confirmed) => answer(source, data, confirmed),
        (error) => {
          stop();
          fail(error);
        },
      ),
    );
    function stop() {
      // `splice` empties the list, so a follower's own stop after a failure ends nothing twice.
      for (const end of stops.splice(0)) end();
    }
    return stop;
  };
}
