/*
 * Finds suggestions in three steps: the person's module, then active general ones from the
 * database, then one fixed sentence.
 */
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { limit, query, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { useSessionUser } from '@/core/data/session/useSessionUser';

const MOST_GENERAL_SUGGESTIONS = 4;
const LAST_RESORT = 'Regularly reflect and being mindful';

/** Those of the person's main module or, where it has none, general ones. Empty while they load. */
export function useVisionSuggestions(): string[] {
  const gateway = useGateway();
  const { currentLeadershipQuality } = useSessionUser();
  const { leadershipQualities } = useCatalogue();
  const ofModule = lookupValueField(leadershipQualities, currentLeadershipQuality, 'goalSuggestions') || [];

  // Hooks must run on every render, so the query is switched off by passing undefined rather than
  // by skipping the call.
  const general = useQuery(
    ofModule.length > 0
      ? undefined
      : query(
          gateway.onboardingContents(),
          where('category', '==', 'goalSuggestions'),
          where('active', '==', true),
          limit(MOST_GENERAL_SUGGESTIONS),
        ),
  );
  // While the general ones load, `ofModule` is the empty list. Returning it keeps the last resort
  // from flashing up before the answer is known.
  if (ofModule.length > 0 || general.status === 'loading') return ofModule;
  // `flatMap` drops entries without a text, so even a result with entries can end in the last
  // resort.
  const texts = general.data.flatMap(({ text }) => text || []);
  return texts.length > 0 ? texts : [LAST_RESORT];
}
