/** The steps in which the author confirms or corrects what the parser has made of the question. */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { SENTIMENT_DESCRIPTIONS } from '@/features/conversation/vocabulary/sentimentClasses';
import { ButtonBar } from '../ButtonBar';
import type { ParserReply } from '../checks/askParser';
import { Block, Choice, Columns } from './Block';
import { type Indicators, TopicTreeDialog } from './TopicTreeDialog';
import { classChoices, TREE_CLASS, topicColumns, topicLabel } from './topicChoices';

/**
 * For display only: the callbacks and the draft go on using the keys.
 */
const SENTIMENT_CLASS_LABELS: Record<string, string> = {
  question: 'Question',
  chat: 'Request',
  inform_negative_long: 'Negative Statement',
  inform_positive_long: 'Accomplishment',
  inform_neutral_long: 'General Conclusion or Statement',
  inform_intention_long: 'Goal or Commitment',
  inform_negative_short: 'Open Challenge or Issue',
  inform_positive_short: 'Positive Statement',
  inform_neutral_short: 'A Keyword',
  inform_intention_short: 'Open Activity or Action',
};

/**
 * A class that has no label here appears under its raw name.
 */
const labelOf = (sentiment: string) => SENTIMENT_CLASS_LABELS[sentiment] ?? sentiment;

/**
 * Takes the choices as children and needs no reply itself, so the text can be shown whatever
 * stands below it.
 */
export function SentimentBlock({ text, children }: { text: string; children: ReactNode }) {
  return (
    <Block title="2. Select the top level Sentiment and Intention Type:">
      <Typography color="textSecondary" sx={{ marginBottom: 1 }}>
        Search: {text}
      </Typography>
      {children}
    </Block>
  );
}

interface Props {
  reply: ParserReply;
  chosen: string | undefined;
  onChoose(value: string): void;
}

/**
 * `QuestionSteps` starts its draft with the intent name of the reply, so the option of that name
 * is checked before the author has clicked anything. Another choice changes whether the text
 * counts as a question, and with it whether similar ones are searched. The number in front of a
 * label is the `rank` from `classChoices`, not the position in this list.
 */
export function SentimentChoices({ reply, chosen, onChoose }: Props) {
  return (
    <Columns>
      {classChoices(reply).map(({ name, confidence, rank }) => (
        <Choice
          key={name}
          label={`${rank}. ${labelOf(name)}`}
          confidence={confidence}
          note={SENTIMENT_DESCRIPTIONS[name]}
          isChosen={name === chosen}
          onChoose={() => onChoose(name)}
        />
      ))}
    </Columns>
  );
}

/**
 * Offers the parser's topics in one column for each sentiment. A column without topics keeps its
 * place but has no heading.
 */
export function TopicBlock(props: Props & { text: string; indicators: Indicators; isAwaited: boolean }) {
  const { reply, chosen, onChoose } = props;
  // Only opens and closes the dialog, which stays mounted in between. The path clicked in the tree
  // is therefore still there when it is opened again.
  const [hasTree, setHasTree] = useState(false);
  // A topic from the tree gets an option of its own beside the button, since the columns list just
  // what the parser proposed. Its label is made of the last two words of the key: one that ends in
  // `inform_indicator_sleep_quality` reads "sleep > quality".
  return (
    <Block title="3. Select the most relevant Topic:" isAwaited={props.isAwaited}>
      <Columns>
        {topicColumns(reply).map(({ sentiment, topics }) => (
          <Box key={sentiment} role="group" aria-label={labelOf(sentiment)}>
            <Typography variant="body2" color="textSecondary">
              {topics.length > 0 && labelOf(sentiment)}
            </Typography>
            {topics.map(({ key, confidence }) => (
              <Choice
                key={key}
                label={topicLabel(key)}
                confidence={confidence}
                isChosen={key === chosen}
                onChoose={() => onChoose(key)}
              />
            ))}
          </Box>
        ))}
      </Columns>
      <ButtonBar>
        {chosen?.includes(TREE_CLASS) && (
          <Choice
            label={chosen.split('_').slice(-2).join(' > ')}
            isChosen
            onChoose={() => onChoose(chosen)}
          />
        )}
        <Button variant="outlined" color="secondary" onClick={() => setHasTree(true)}>
          Show Other Options
        </Button>
      </ButtonBar>
      <TopicTreeDialog {...props} open={hasTree} onClose={() => setHasTree(false)} />
    </Block>
  );
}
