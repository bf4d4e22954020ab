import { useEffect, useState } from 'react';
import type { Listener } from './gateway/database';

export type Status = 'loading' | 'ready' | 'failed';

export interface Live<D> {
  data: D;
  status: Status;
  /** Subscribes anew after a failure. */
  retry(): void;
}

interface Kind<S, D> {
  /** The data while there are none. */
  none: D;
  isEmpty(data: D): boolean;
  isSame(a: S, b: S): boolean;
  follow(source: S, next: Listener<D>, fail: (error: Error) => void): () => void;
}

/** What `useDocument` and `useQuery` share. Callers build their source at each render; an equal one is no change. */
export function useLive<S, D>(source: S | undefined, kind: Kind<S, D>): Live<D> {
  const [followed, setFollowed] = useState({ source, kind });
  const [latest, setLatest] = useState<{ of: typeof followed; data: D; status: Status }>();

  const isSame =
    source && followed.source ? kind.isSame(source, followed.source) : source === followed.source;
  if (!isSame) setFollowed({ source, kind });

  useEffect(() => {
    const { source, kind } = followed;
    if (!source) return;
    const show = (data: D, status: Status) =>
      setLatest((shown) =>
        shown?.of === followed && shown.data === data && shown.status === status
          ? shown
          : { of: followed, data, status },
      );
    // What the server has called empty stays so when the connection is lost.
    let hasServerAnswered = false;
    return kind.follow(
      source,
      (data, confirmed) => {
        hasServerAnswered ||= confirmed;
        show(data, hasServerAnswered || !kind.isEmpty(data) ? 'ready' : 'loading');
      },
      (error) => {
        console.error(error);
        show(kind.none, 'failed');
      },
    );
  }, [followed]);

  const { data, status } =
    isSame && latest?.of === followed ? latest : { data: followed.kind.none, status: 'loading' as const };
  return { data, status, retry: () => setFollowed({ ...followed }) };
}
