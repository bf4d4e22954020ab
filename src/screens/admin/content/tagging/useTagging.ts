/*
 * Starts the tagger for single items and keeps the started ids in the component's state. An id is
 * added only once the writes have succeeded, so a refused start rejects and adds nothing.
 */
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ContentRecord } from '@/core/data/records/content';
import { startAITagging } from './startAITagging';

/** The tagger's runs that a screen has started, item by item. */
export function useTagging() {
  const gateway = useGateway();
  const [started, setStarted] = useState<string[]>([]);
  return {
    async start(id: string, reset?: boolean) {
      await startAITagging(gateway, id, reset);
      // Built on the latest list, so that overlapping starts keep each other's ids.
      setStarted((ids) => [...ids, id]);
    },
    wasStarted: (id: string) => started.includes(id),
    isWaiting: (id: string, item: ContentRecord) => started.includes(id) && item.analyzed !== true,
  };
}

export type Tagging = ReturnType<typeof useTagging>;
