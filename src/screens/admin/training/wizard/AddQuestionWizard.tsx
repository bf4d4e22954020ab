/*
 * Leads a coach through writing a question, once at least one active module is available. The text
 * is typed into a check that lives outside React's state; "Go" or Enter submits it, and the
 * parser's reply opens the further steps. While the reply is awaited, or after it has failed, a
 * sentiment block takes their place. The classes found so far are kept above the steps, so they
 * outlast a single question.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { Loaded } from '@/core/widgets/status/Loaded';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { indicatorIntents, indicatorIntentsQuery } from '@/features/conversation/vocabulary/indicatorIntents';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { PARSER_FAILED_TEXT, parserReply } from '../checks/askParser';
import type { SearchSource } from '../lines/manager/textSearch';
import { type Editions, useEditions } from '../lines/useEditions';
import { Block } from './Block';
import { createQuestionCheck, isCheckable } from './createQuestionCheck';
import { QuestionSteps } from './QuestionSteps';
import { SentimentBlock } from './readingBlocks';

/**
 * Shown below the steps in the order written here.
 */
const GUIDELINE = {
  'Open-ended': 'Ask what, how, when and why. "What made today easier?" opens more than "Was today easier?"',
  'Client-centered': 'Ask for the client\'s own view, and invite more of it: "What does that mean to you?"',
  'Future-oriented': 'Lead towards goals and next steps: "What will you try first tomorrow?"',
  'Powerful prompts': 'Open a new perspective: "What would you do if you could not fail?"',
  'Specific and focused':
    'Fit the question to the topic, the client\'s stage and your modules: "Which meeting needs your calm most?"',
  'Reflective and insightful': 'Invite a look inward: "What did you learn about yourself this week?"',
  'Non-judgmental and neutral':
    'Neither lead nor judge. Ask "What got in the way?", not "Why didn\'t you do it?"',
};

/** Writes one coaching question after the other. It starts with `source`, of several sentences the last. */
export function AddQuestionWizard({ source = '' }: { source?: SearchSource }): ReactNode {
  const editions = useEditions();
  // One active module is enough; with none, the wizard would have nowhere to file a question, so a
  // hint is shown instead.
  const hasModules = editions.holdings.modules.some(({ active }) => active);
  // The inner wizard mounts only after the modules have loaded. Its first text is the last entry
  // of the source, trimmed: ['Hello.', 'Why? '] gives "Why?", and an empty array gives an empty
  // text.
  return (
    <Loaded live={editions} what="Your modules" loading={<StaffLoading text="loading" />}>
      {hasModules ? (
        <Wizard initial={[source].flat().at(-1)?.trim() ?? ''} editions={editions} />
      ) : (
        <NoRows>
          Please create your own 'Programs & Modules' or obtain administrative rights for existing ones.
        </NoRows>
      )}
    </Loaded>
  );
}

function Wizard({ initial, editions }: { initial: string; editions: Editions }) {
  const gateway = useGateway();
  // The initialiser runs once per mount, so the check and its store survive each render, and a
  // later change of the initial text has no effect. A null reply from the parser is passed on as
  // undefined.
  const [check] = useState(() =>
    createQuestionCheck(initial, async (text) => (await parserReply(gateway, text)) ?? undefined),
  );
  // "input" is what stands in the field, while "text" is what the blocks below work on, so the two
  // can differ while someone is typing.
  const { input, text, round, reply, hasFailed } = useStore(check.store);
  // Held here because the steps are remounted for each new round and would lose it.
  const [classes, setClasses] = useState<string[]>([]);
  const load = useQuery(indicatorIntentsQuery(gateway));
  const indicators = useMemo(() => indicatorIntents(load.data), [load.data]);

  // Without a checkable text, only the field and the guideline show. With one, a reply brings the
  // steps, keyed by the round so that each starts afresh, and a missing reply brings progress or
  // the failure. New classes go before the known ones without duplicates: finding a and b after b
  // and c gives a, b, c.
  return (
    <Stack sx={{ gap: 2, marginBlock: 2 }}>
      <Block title="1. Add your coaching question:" isAwaited={!reply}>
        <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
          <TextField
            fullWidth
            placeholder="New coaching question"
            value={input}
            onChange={({ target }) => check.type(target.value)}
            onKeyDown={({ key }) => key === 'Enter' && check.go()}
            slotProps={{ htmlInput: { 'aria-label': 'New coaching question' } }}
          />
          <Button onClick={check.go}>Go</Button>
        </Box>
      </Block>
      {isCheckable(text) &&
        (reply ? (
          <QuestionSteps
            key={round}
            text={text}
            reply={reply}
            editions={editions}
            indicators={{ ...indicators, load }}
            classes={classes}
            onClasses={(found) => setClasses((before) => [...new Set([...found, ...before])])}
            onAddNew={check.clear}
          />
        ) : (
          <SentimentBlock text={text}>
            {hasFailed ? (
              <Typography role="alert" sx={{ color: 'errorText' }}>
                {PARSER_FAILED_TEXT} Press "Go" to try again.
              </Typography>
            ) : (
              <LoadingProgress type="LinearProgress" loadingText="checking machine learning" />
            )}
          </SentimentBlock>
        ))}
      <Block title="Coaching Question Guideline">
        {Object.entries(GUIDELINE).map(([term, advice]) => (
          <Typography key={term} variant="body2" sx={{ marginTop: 0.5 }}>
            <b>{term}:</b> {advice}
          </Typography>
        ))}
      </Block>
    </Stack>
  );
}
