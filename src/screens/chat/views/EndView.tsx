/*
 * Closes a session in one of two forms. In distress there are just the closing words and a button
 * for another round; otherwise goals, results, tips and further offers follow. Both forms show the
 * same list of messages and share the props of the restart button. The results are derived from
 * the dialogue on each render, so the heading and tiles can change while the view is open.
 */
import TipsIcon from '@mui/icons-material/LightbulbOutlined';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useRef } from 'react';
import { chatsOf } from '@/core/data/user/counters';
import { scrollBehavior } from '@/core/platform/screen/motion';
import { animatedLogo, Badge_XP_start } from '@/core/widgets/media';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { isInDistress } from '@/features/conversation/distress';
import { ClosingWords } from '@/features/conversation/messages/ClosingWords';
import { GoalsList } from '@/features/goals/list/GoalsList';
import { SessionResultsCard } from '@/features/results/SessionResultsCard';
import { LatestMilestone } from '@/features/xp/badges/LatestMilestone';
import { useChat, useChatState } from '../screen/ChatContext';
import { TabIcon } from '../screen/TabIcon';
import { endedUnheard, showsAtOnce } from '../session/chatView';
import { startAnotherRound } from '../session/choices';
import { Challenge } from './Challenge';
import { NewcomerAgenda } from './NewcomerAgenda';
import { NOTICES } from './notices';
import { GeneralTips, QuoteOfTheDay } from './SessionTips';
import type { ViewProps } from './ViewProps';

const centred = { display: 'grid', justifyItems: 'center', gap: 1, marginBlock: 1, textAlign: 'center' };
/**
 * A card whose content renders nothing would leave a padded empty frame, so the :empty rule
 * removes it.
 */
const tileFrame = { padding: { xs: 0.75, sm: 1.25 }, '&:empty': { display: 'none' } };

/**
 * After the session: last words, goals, results and tips. The results arrive while it is shown. A chat with somebody in
 * danger or grief ends with its last words alone.
 */
export function EndView({ speech }: Pick<ViewProps, 'speech'>) {
  const chat = useChat();
  const messages = useChatState((state) => state.messages);
  const dialogue = useChatState((state) => state.dialogue);
  // Counts of 0, 1 and 2 make a newcomer; the third chat ends that.
  const isNewcomer = useChatState(({ user }) => chatsOf(user) < 3);
  const atOnce = useChatState(showsAtOnce);
  const isUnheard = useChatState(endedUnheard);
  // Marks the div around GeneralTips as the target of the Tips button. The optional call there
  // does nothing while that div is not mounted.
  const tips = useRef<HTMLDivElement>(null);
  // Stands below the hooks so that their order holds without a dialogue, and above the code that
  // reads the dialogue's fields unchecked.
  if (!dialogue) return null;

  // The notice is added for display only. The distress test below reads the stored messages, so
  // the notice has no influence on it.
  const said = isUnheard ? [...messages, NOTICES.lastWords] : messages;
  // Either sign is enough: a word collection, or an awareness phase of 'ended'. The optional
  // chaining makes a dialogue without stage or awareness count as having no results, unless it has
  // a word collection.
  const hasResults = Boolean(dialogue.wordCollection) || dialogue.dialogueStage?.awareness?.phase === 'ended';
  // Spread into the restart buttons of both forms, so that they all behave alike.
  const anotherRound = { endIcon: <TabIcon tab="Coach" />, onClick: () => startAnotherRound(chat) };

  // Returning here keeps goals, results and challenges from being mounted at all, rather than
  // hiding them.
  if (isInDistress(messages)) {
    return (
      <>
        <ClosingWords messages={said} isWhole />
        <Box>
          <Button variant="outlined" color="secondary" {...anotherRound}>
            Chat More
          </Button>
        </Box>
      </>
    );
  }
  // The three tiles after the results card exclude each other. Someone with 2 chats gets the
  // tutorial even if there are results; with 3 chats the results decide between the latest
  // milestone and the invitation to talk more.
  return (
    <>
      <ClosingWords
        messages={said}
        isWhole={isUnheard}
        // After an early end the last words are a question that nobody will answer.
        speech={dialogue.phase === 'session_ended' ? speech : undefined}
        typingBotFinishTypingNow={atOnce}
      />
      {hasResults && (
        <Typography variant="h2" component="h1" align="center" sx={{ marginTop: 1 }}>
          {dialogue.connectionError ? 'Thank you for your patience and hard work.' : 'Well done!'}
        </Typography>
      )}
      <Box sx={{ display: 'flex', justifyContent: 'space-between' }}>
        <Button variant="outlined" color="secondary" {...anotherRound}>
          Chat More
        </Button>
        <Button
          endIcon={<TipsIcon />}
          onClick={() => tips.current?.scrollIntoView({ behavior: scrollBehavior() })}
        >
          Tips
        </Button>
      </Box>
      <GoalsList
        historyLimit={12}
        visualLimit={4}
        // What was promised in the chat becomes a goal a moment after its end.
        isFilling
        groupItems
        showTips
        showHelp
        onMoment={(moment) => chat.setState({ moment })}
      >
        <SessionResultsCard dialogue={dialogue} showIdeas showSentiments={false} hasHelp />
        {isNewcomer && (
          <Card sx={tileFrame}>
            <ImageTile
              title="Open"
              subtitle="Tutorial"
              strongSubtitle
              clickText="Show"
              image={Badge_XP_start}
              backgroundColor="transparent"
              onClick={() => chat.setState({ dialog: { name: 'tutorials', family: 'total' } })}
            />
          </Card>
        )}
        {!isNewcomer && hasResults && (
          <Card sx={tileFrame}>
            <LatestMilestone />
          </Card>
        )}
        {!isNewcomer && !hasResults && (
          <Box sx={centred}>
            <img src={animatedLogo} alt="Velmo Smart Journaling" width={100} />
            <Typography variant="h4" component="h2">
              I would like to talk more with you!
            </Typography>
          </Box>
        )}
        <div ref={tips}>
          <GeneralTips />
        </div>
        <Box sx={centred}>
          <Typography>Want to chat more?</Typography>
          <Button {...anotherRound}>Dive into another round!</Button>
        </Box>
        <NewcomerAgenda help="mission" />
        <Challenge />
        <QuoteOfTheDay />
      </GoalsList>
    </>
  );
}
