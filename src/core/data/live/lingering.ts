import type { Listener } from '../gateway/database';

export const LINGER_MS = 60_000;

type Fail = (error: Error) => void;
type Follow<S, D> = (source: S, next: Listener<D>, fail: Fail) => () => void;

interface Subscription<S, D> {
  source: S;
  followers: Set<{ next: Listener<D>; fail: Fail }>;
  /** `confirmed` stays true once the server has answered. */
  latest?: { data: D; confirmed: boolean };
  stop?(): void;
  timer?: ReturnType<typeof setTimeout>;
}

/**
 * Shares one subscription among the followers of equal sources, and keeps it for a while after the last has left.
 * So a screen that one comes back to is drawn filled at once, and the database is not asked again.
 */
export function lingering<S, D>(subscribe: Follow<S, D>, isSame: (a: S, b: S) => boolean) {
  const open = new Set<Subscription<S, D>>();
  const find = (source: S) => [...open].find((subscription) => isSame(subscription.source, source));

  function start(source: S) {
    const subscription: Subscription<S, D> = { source, followers: new Set() };
    open.add(subscription);
    subscription.stop = subscribe(
      source,
      (data, confirmed) => {
        subscription.latest = { data, confirmed: confirmed || Boolean(subscription.latest?.confirmed) };
        for (const { next } of subscription.followers) next(data, subscription.latest.confirmed);
      },
      (error) => {
        open.delete(subscription);
        for (const { fail } of subscription.followers) fail(error);
      },
    );
    return subscription;
  }

  const follow: Follow<S, D> = (source, next, fail) => {
    const subscription = find(source) ?? start(source);
    const follower = { next, fail };
    clearTimeout(subscription.timer);
    subscription.followers.add(follower);
    if (subscription.latest) next(subscription.latest.data, subscription.latest.confirmed);

    return () => {
      subscription.followers.delete(follower);
      if (subscription.followers.size > 0) return;
      subscription.timer = setTimeout(() => {
        open.delete(subscription);
        subscription.stop?.();
      }, LINGER_MS);
    };
  };

  return { isSame, follow, latest: (source: S) => find(source)?.latest };
}
