/*
 * Offers modules drawn from the recent dialogues as tiles, each of which makes its module the main
 * one. The user, the dialogues, the catalogue and the engagements go into `suggestModules`, and a
 * tap passes the chosen entry on to `changeMainModule`. The card renders nothing when the session
 * state forbids it or when no suggestion comes back.
 */
import Typography from '@mui/material/Typography';
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { ItemAvatar } from '@/core/widgets/tiles/ItemAvatar';
import { HomeCard } from '@/features/frames/HomeCard';
import { completionLabel, moduleCompletion } from '@/features/xp/completion';
import { useEngagements } from '@/features/xp/useEngagements';
import { openSessions } from '../day/openSessions';
import { useSessionTiming } from '../day/useSessionTiming';
import { changeMainModule } from '../model/changeMainModule';
import { useRecentDialogues } from '../model/useRecentDialogues';
import { TileGrid } from '../TileGrid';
import { suggestModules } from './suggestModules';

const RECENT_CHATS = 14;
const FALLBACK_PROGRAM = 'priority';

/** Proposes a new main module from the recent chats; not while a chat is under way. */
export function AiCoachSuggestionCard() {
  const gateway = useGateway();
  const user = useSessionUser();
  const { leadershipQualities } = useCatalogue();
  const engagements = useEngagements(user.uid);
  const { data: dialogues } = useRecentDialogues(RECENT_CHATS);
  // One open session with a status other than `CONTINUE` is enough. With no open session at all
  // `some` yields false, so the card stays hidden then too.
  const isBetweenChats = openSessions(useSessionTiming()).some(({ status }) => status !== 'CONTINUE');
  const suggestions = suggestModules(user, dialogues, leadershipQualities, engagements);
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (!isBetweenChats || suggestions.length === 0) return null;

  // An empty category counts as missing, so such a module is passed on with the fallback program.
  const activate = ({ value, category, text }: ModuleEntry) =>
    changeMainModule(gateway, user, leadershipQualities, {
      module: value,
      program: category || FALLBACK_PROGRAM,
      text,
    });

  // A tile's title is the completion label where there is one; otherwise an overlap of 60 reads
  // "60% Overlap".
  return (
    <HomeCard title="AI Coach Suggestion">
      <Typography>You can activate a proposed module as new main topic.</Typography>
      <TileGrid>
        {suggestions.map(({ module, overlap }) => (
          <ImageTile
            key={module.qid}
            title={completionLabel(moduleCompletion(engagements, module.value)) ?? `${overlap}% Overlap`}
            subtitle={module.text}
            strongSubtitle
            avatarImage={<ItemAvatar item={module.value} dict={leadershipQualities} />}
            backgroundColor="white"
            clickText="Activate"
            onClick={oncePerTap(() => activate(module))}
          />
        ))}
      </TileGrid>
    </HomeCard>
  );
}
