import { codeOf } from '@/core/data/errors/codeOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Listener } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import { followDocument } from '@/core/data/live/useDocument';
import type { ContentRecord } from '@/core/data/records/content';
import type { ContentItem } from './ContentItem';
import { readContent } from './readContent';

export interface NamedContents {
  gateway: FirebaseGateway;
  ids: string[];
}

/**
 * Follows the active ones of these contents, in the order of their ids. Each has a listener of its own: the rules
 * refuse a whole query by ids as soon as one of them is withdrawn or deleted. Returns the function that stops it.
 */
export function followContents(
  { gateway, ids: given }: NamedContents,
  next: Listener<ContentItem[]>,
  fail: (error: Error) => void,
) {
  const ids = [...new Set(given.filter(isDocumentId))];
  const answers = new Map<string, { item?: ContentItem; confirmed: boolean }>();

  function take(id: string, record: ContentRecord | undefined, confirmed: boolean) {
    answers.set(id, { item: record?.active ? readContent({ ...record, id }) : undefined, confirmed });
    // Once all have answered, so that the list does not grow under the reader's finger.
    if (answers.size === ids.length) deliver();
  }

  const deliver = () =>
    next(
      ids.flatMap((id) => answers.get(id)?.item ?? []),
      [...answers.values()].every(({ confirmed }) => confirmed),
    );

  if (ids.length === 0) deliver();
  const stops = ids.map((id) =>
    followDocument(
      gateway.content(id),
      (record, confirmed) => take(id, record, confirmed),
      (error) => (codeOf(error) === 'permission-denied' ? take(id, undefined, true) : fail(error)),
    ),
  );
  return () => {
    for (const stop of stops) stop();
  };
}

/** The same, once: as soon as all are at hand or the server has spoken. */
export function readContents(named: NamedContents): Promise<ContentItem[]> {
  let stop: () => void;
  return new Promise<ContentItem[]>((resolve, reject) => {
    const take: Listener<ContentItem[]> = (items, confirmed) => {
      if (confirmed || items.length === named.ids.length) resolve(items);
    };
    stop = followContents(named, take, reject);
  }).finally(() => stop());
}
