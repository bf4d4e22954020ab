import { useEffect, useEffectEvent, useState } from 'react';
import type { Listener } from '../gateway/database';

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
  /** What was last delivered of a source that is still being followed. */
  latest?(source: S): { data: D; confirmed: boolean } | undefined;
}

const statusOf = <S, D>(kind: Kind<S, D>, data: D, confirmed: boolean): Status =>
  confirmed || !kind.isEmpty(data) ? 'ready' : 'loading';

/** A source, and what there is to show of it before anything is delivered. */
function begin<S, D>(source: S | undefined, kind: Kind<S, D>) {
  const { data, confirmed } = (source && kind.latest?.(source)) || { data: kind.none, confirmed: false };
  return { source, kind, data, status: statusOf(kind, data, confirmed) };
}

/** What `useDocument` and `useQuery` share. Callers build their source at each render; an equal one is no change. */
export function useLive<S, D>(source: S | undefined, kind: Kind<S, D>): Live<D> {
  const [followed, setFollowed] = useState(() => begin(source, kind));
  const [latest, setLatest] = useState<{ of: typeof followed; data: D; status: Status }>();

  const isSame =
    source && followed.source ? kind.isSame(source, followed.source) : source === followed.source;
  const current = isSame ? followed : begin(source, kind);
  if (!isSame) setFollowed(current);

  const { data, status } = latest?.of === current ? latest : current;
  const drawn = useEffectEvent(() => ({ data, status }));

  useEffect(() => {
    const { source, kind } = followed;
    if (!source) return;
    let shown = drawn();
    function show(data: D, status: Status) {
      if (shown.data === data && shown.status === status) return;
      shown = { data, status };
      setLatest({ of: followed, data, status });
    }
    // What the server has called empty stays so when the connection is lost.
    let hasServerAnswered = false;
    return kind.follow(
      source,
      (data, confirmed) => {
        hasServerAnswered ||= confirmed;
        show(data, statusOf(kind, data, hasServerAnswered));
      },
      (error) => {
        console.error(error);
        show(kind.none, 'failed');
      },
    );
  }, [followed]);

  return { data, status, retry: () => setFollowed(begin(source, kind)) };
}
