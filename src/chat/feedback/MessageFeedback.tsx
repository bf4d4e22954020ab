/*
 * Draws a list of messages for rating. `isCoach` decides the form: a coach message becomes a
 * folding panel, a person's message plain text. Opening a panel swaps its joined summary for
 * separate sentences, each handed to SentenceFeedback with the message and its place in it. The
 * open state lives in each panel, keyed by `uid`, so panels open independently and keep their
 * state when `messages` is renewed.
 */
import ExpandMoreIcon from '@mui/icons-material/ExpandMore';
import Accordion from '@mui/material/Accordion';
import AccordionDetails from '@mui/material/AccordionDetails';
import AccordionSummary from '@mui/material/AccordionSummary';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { joinedText, type ShownMessage } from '../messages/ShownMessage';
import { SentenceFeedback } from './SentenceFeedback';

/** A conversation whose questions open into their sentences, each to be rated. The owner keeps `messages` current. */
export function MessageFeedback({ messages }: { messages: ShownMessage[] }) {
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
  const [isOpen, setOpen] = useState(false);
  // Empty sentences are dropped, but the place in the original array is kept: ['A', '', 'B'] gives
  // positions 0 and 2. Numbering after the filter would file the rating of B under the wrong
  // sentence.
  const sentences = (message.text ?? []).flatMap((text, position) => (text ? { text, position } : []));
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

/**
 * `pre-line` keeps the blank lines that Question puts between sentences when it joins them with
 * '\n\n'; without it they would collapse into one run of text.
 */
function Said({ by, text }: { by: string; text: string }) {
  return (
    <Typography component="span" sx={{ whiteSpace: 'pre-line' }}>
      <strong>{by}: </strong>
      <br />
      {text}
    </Typography>
  );
}
