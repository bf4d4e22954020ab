/*
 * Lets a person build a sentence chip by chip, or send a quick answer instead. `useSentence` holds
 * the state and this code draws it: `chosen` is unset before the start, an empty list once a
 * context is picked, and then grows by one word per step. That value decides between the context
 * buttons with the quick answers and the growing sentence with Restart and Capture. A finished or
 * partial sentence goes out through `messageSubmit`, a quick answer through `messageSend`.
 */
import SendIcon from '@mui/icons-material/SendRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { Fragment, useEffect, useEffectEvent } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { iconForKeyword } from '@/core/widgets/pictures/iconForKeyword';
import { shorten } from '@/core/widgets/text/shorten';
import { type OfferedWord, type Step, sentenceOf } from './sentence';
import { useSentence } from './useSentence';
import { WordChips } from './WordChips';

const LONGEST_LABEL = 9;
/**
 * The key is the label and the value is the text that is sent, so Skip sends 'Skip!'.
 */
const QUICK_ANSWERS = { Yes: 'Yes', No: 'No', Skip: 'Skip!' };

interface Props {
  /** The kind of sentence to start with. */
  selectorContext?: string;
  /** Their topics are offered as reasons. */
  tips: ContentRecord[];
  /**
   * Gets true once a context or a word is chosen, and false on mount and after a restart.
   */
  onComposing(isComposing: boolean): void;
  /** Gets the sentence, which the person may still edit. */
  messageSubmit(sentence: string): void;
  /** Gets a quick answer, to be sent at once. */
  messageSend(answer: string): void;
}

const row = { display: 'flex', flexWrap: 'wrap', gap: 1 };

/** An answer put together from word chips. */
export function SentenceBuilder({
  selectorContext = 'feel',
  tips,
  onComposing,
  messageSubmit,
  messageSend,
}: Props) {
  const sentence = useSentence(selectorContext, tips);
  const { steps, step, chosen } = sentence;

  // The effect event reads the newest `onComposing`, so a parent that passes a new function on
  // each render does not make the effect run again.
  const report = useEffectEvent(onComposing);
  // An empty list counts as composing too: a context is picked, though no word is chosen yet.
  const isComposing = chosen !== undefined;
  useEffect(() => {
    report(isComposing);
  }, [isComposing]);

  return (
    <Card component="section" sx={{ display: 'grid', gap: 2, padding: 2 }}>
      <Typography variant="h6" component="h3">
        Build your Response:
      </Typography>
      {chosen ? (
        <SentenceSoFar steps={steps} chosen={chosen} />
      ) : (
        <Box sx={row}>
          {Object.entries(sentence.contexts).map(([key, { text }]) => (
            <Button
              key={key}
              size="small"
              aria-pressed={key === sentence.contextKey}
              {...(key !== sentence.contextKey && { variant: 'outlined', color: 'secondary' })}
              onClick={() => sentence.pickContext(key)}
            >
              {shorten(text, LONGEST_LABEL, LONGEST_LABEL)}
            </Button>
          ))}
        </Box>
      )}
      {step && <WordChips step={step} onChoose={sentence.choose} onAdd={sentence.addWord} />}
      {!chosen && (
        <Box sx={{ ...row, justifyContent: 'end' }}>
          {Object.entries(QUICK_ANSWERS).map(([label, answer]) => (
            <Button
              key={label}
              size="small"
              variant="outlined"
              endIcon={<SendIcon />}
              onClick={oncePerTap(() => messageSend(answer))}
            >
              {label}
            </Button>
          ))}
        </Box>
      )}
      {chosen && (
        <Box sx={{ ...row, justifyContent: 'space-between' }}>
          <Button variant="outlined" onClick={oncePerTap(sentence.restart)}>
            Restart
          </Button>
          {chosen.length > 0 && (
            <Button variant="contained" onClick={oncePerTap(() => messageSubmit(sentenceOf(steps, chosen)))}>
              Capture
            </Button>
          )}
        </Box>
      )}
    </Card>
  );
}

/**
 * Shows the steps that have a word plus the next one: after 'tired' it reads 'I am tired because
 * of ...'. With three words `slice(0, 4)` still gives three steps, so no dots are left.
 */
function SentenceSoFar({ steps, chosen }: { steps: Step[]; chosen: OfferedWord[] }) {
  return (
    <Typography
      aria-live="polite"
      sx={{ fontSize: 18, '& svg': { verticalAlign: 'middle', color: 'accentText' } }}
    >
      {steps.slice(0, chosen.length + 1).map(({ lead, list }, index) => {
        const word = chosen[index];
        return (
          <Fragment key={lead + list}>
            {lead}{' '}
            {word ? (
              <strong style={{ display: 'inline-block' }}>
                {iconForKeyword(word.key)} {word.text}
              </strong>
            ) : (
              '...'
            )}{' '}
          </Fragment>
        );
      })}
    </Typography>
  );
}
