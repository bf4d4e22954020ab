/*
 * Shows the module or the program that the chat is about, as a button that opens the choice of
 * topics. The user's plan and the module of the running dialogue are compared first, because the
 * plan can change while a dialogue is under way. The result picks the title and the catalogue it
 * is looked up in; the background picture comes from the module in either case.
 */
import ButtonBase from '@mui/material/ButtonBase';
import { lookupValueField, stripValueVariant, titleFor } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { leadingModule } from '@/core/data/catalogue/resolveQualityPath';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { countsAsFilled, cssUrl, isAddress } from '@/core/data/storedText';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { useChat, useChatState } from '../screen/ChatContext';
import { openTopics } from '../session/choices';

/** What the chat is about. A tap leads to the other topics. */
export function TopicBanner() {
  const chat = useChat();
  const user = useChatState((state) => state.user);
  const dialogueModule = useChatState(({ dialogue }) => dialogue?.currentLeadershipQuality ?? '');
  const { leadershipCategories, leadershipQualities, status } = useCatalogue();
  // Both sides of the later comparison have their variant stripped, so two variants of one module
  // count as the same.
  const planned = stripValueVariant(user.currentLeadershipQuality);
  // Without a loaded catalogue there are no titles to look up, and without a planned module there
  // is no topic to name.
  if (status !== 'ready' || !planned) return null;
  const module = leadingModule(user, leadershipQualities)?.value;

  // When the plan has moved on since the dialogue began, only the program holds for both.
  const hasMovedOn = countsAsFilled(dialogueModule) && stripValueVariant(dialogueModule) !== planned;
  // With a plan on module B and a dialogue begun on module A, a user of the public edition sees
  // the category under "My Program". Anyone else still sees the planned module under "My Module".
  const topic =
    hasMovedOn && user.programs?.includes(PUBLIC_EDITION)
      ? { item: user.currentCategory, dict: leadershipCategories, textBlock: 'My Program' }
      : { item: module, dict: leadershipQualities, textBlock: 'My Module' };
  // A module without a usable address here gets the plain chip, with neither the fixed height nor
  // the background.
  const picture = lookupValueField(leadershipQualities, module, 'url');

  return (
    <ButtonBase
      aria-label={`Change the topic: ${titleFor(topic.dict, topic.item, topic.textBlock)}`}
      onClick={() => openTopics(chat, 'I want to change my coaching modules!')}
      sx={[
        ({ borderRadius }) => ({
          justifyContent: 'start',
          borderRadius: `${borderRadius}px`,
          '& > *': { margin: '0 !important' },
        }),
        isAddress(picture) && {
          height: 80,
          paddingInline: 2,
          background: `${cssUrl(picture)} right 30% / cover no-repeat`,
        },
      ]}
    >
      <ItemAvatarChip {...topic} squareSize={32} />
    </ButtonBase>
  );
}
