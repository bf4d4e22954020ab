import { codeOf } from '@/core/data/errors/codeOf';
import type { FirebaseGateway } from '@/core/data/gateway/createGateway';
import type { Listener } from '@/core/data/gateway/database';
import { isDocumentId } from '@/core/data/isDocumentId';
import { followEach } from '@/core/data/live/followEach';
import { followDocument } from '@/core/data/live/useDocument';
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
  { gateway, ids }: NamedContents,
  next: Listener<ContentItem[]>,
  fail: (error: Error) => void,
) {
  const follow = followEach<string, ContentItem | undefined>((id, take, fail) =>
    followDocument(
      gateway.content(id),
      (record, confirmed) => take(record?.active ? readContent({ ...record, id }) : undefined, confirmed),
      (error) => (codeOf(error) === 'permission-denied' ? take(undefined, true) : fail(error)),
    ),
  );
  // Once all have answered, so that the list does not grow under the reader's finger.
  return follow(
    [...new Set(ids.filter(isDocumentId))],
    (items, confirmed) =>
      next(
        items.filter((item) => item !== undefined),
        confirmed,
      ),
    fail,
  );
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
