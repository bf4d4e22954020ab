/*
 * Shows the transcript of a dialogue from a live query, for rating. Rows of the coach become
 * accordions, and other rows plain text. An opened accordion lists the sentences of its message,
 * each with its own `SentenceFeedback`, which stores the rating on the message. The lists of votes
 * run parallel to the message's `text`, so a sentence's position there has to be passed on
 * unchanged.
 */
import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import Accordion from '@mui/material/Accordion';
import AccordionDetails from '@mui/material/AccordionDetails';
import AccordionSummary from '@mui/material/AccordionSummary';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import type { WithId } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import type { DialogueRecord } from '@/core/data/records/dialogue';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { joinedText, type ShownMessage } from '../messages/ShownMessage';
import { transcriptQuery } from '../transcriptQuery';
import { SentenceFeedback } from './SentenceFeedback';

interface Props {
  dialogue: WithId<DialogueRecord>;
  /** Also lists what other screens have noted in the dialogue. */
  withStatements?: boolean;
}

/** The chat of a dialogue, live. Its questions open into their sentences, each to be rated. */
export function MessageFeedback({ dialogue, withStatements }: Props) {
  const { data, status, retry } = useQuery(
    transcriptQuery(useGateway(), dialogue.userId, dialogue.id, { withStatements }),
  );
  if (status === 'loading')
    return <LoadingProgress type="LoadingPageAnimated" loadingText="many, many, data" allowRefresh />;
  if (status === 'failed') return <LoadFailure what="The questions" onRetry={retry} />;

  // The message components and `rateSentence` find a message by `uid`, which is here the id of its
  // row.
  const messages = data.map((row) => ({ ...row, uid: row.id }));
  // `minmax(0, 1fr)` lets the column become narrower than its longest word, which then breaks
  // instead of widening the page. The hint needs at least two messages.
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 1 }}>
      {messages.length > 1 && (
        <Typography color="textSecondary">
          You can click on each question of Velmo to provide a personal feedback so that the AI can improve
          and adjust to you.
        </Typography>
      )}
      {messages.map((message) =>
        message.isCoach ? (
          <Question key={message.uid} message={message} />
        ) : (
          <Box key={message.uid} sx={{ padding: '4px 16px', overflowWrap: 'anywhere' }}>
            <Said by="Answer" text={joinedText(message)} />
          </Box>
        ),
      )}
    </Box>
  );
}

function Question({ message }: { message: ShownMessage }) {
  // Held here rather than in the accordion, because the summary's text depends on it too.
  const [isOpen, setOpen] = useState(false);
  // The position is taken before empty texts drop out: of `['One.', '', 'Two?']` positions 0 and 2
  // remain. Filtering first would give the last sentence position 1, and its votes would land on
  // the wrong entry.
  const sentences = (message.text ?? []).flatMap((text, position) => (text ? { text, position } : []));
  // `unmountOnExit` keeps the rating buttons of closed questions out of the page; an unsent
  // comment is lost with them. While open, the summary leaves out the text, since the sentences
  // stand below it.
  return (
    <Accordion
      expanded={isOpen}
      onChange={(_, expanded) => setOpen(expanded)}
      slotProps={{ transition: { unmountOnExit: true } }}
      sx={{ backgroundColor: 'backPaper', color: 'paperText' }}
    >
      <AccordionSummary expandIcon={<ExpandMoreIcon sx={{ color: 'mutedText' }} />}>
        <Said by="Velmo" text={isOpen ? '' : joinedText(message, '\n\n')} />
      </AccordionSummary>
      <AccordionDetails sx={{ paddingBlock: 0 }}>
        {sentences.map(({ text, position }) => (
          <Box key={position} role="group" aria-label={text.trim()} sx={{ marginBottom: 1 }}>
            <Typography>{text}</Typography>
            <SentenceFeedback message={message} position={position} withComment />
          </Box>
        ))}
      </AccordionDetails>
    </Accordion>
  );
}

function Said({ by, text }: { by: string; text: string }) {
  // `pre-line` keeps the blank lines with which a closed question joins its sentences.
  return (
    <Typography component="span" sx={{ whiteSpace: 'pre-line' }}>
      <strong>{by}: </strong>
      <br />
      {text}
    </Typography>
  );
}
