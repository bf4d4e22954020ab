/*
 * Lets staff file a text, or other wordings of it, as training examples of an intent. The outer
 * dialog holds what outlasts a text, and the inner `AddExample` holds the rest. The intent comes
 * from the parser's label, the source line or the chooser, and meets the text in `add`, which
 * writes through `giveToIntent`. Wordings come from `paraphrase` on request and from `thesaurus`
 * after an add; both go through `offer`, which keeps the ticks in step with the list.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Checkbox from '@mui/material/Checkbox';
import FormControlLabel from '@mui/material/FormControlLabel';
import Stack from '@mui/material/Stack';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useRef, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Tense, TrainingExampleRecord } from '@/core/data/records/training';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import {
  generationFailure,
  NOTHING_GENERATED_TEXT,
  paraphrase,
  thesaurus,
} from '../generation/sentenceClient';
import { TextButton } from '../TextButton';
import { toggled } from '../toggled';
import { giveToIntent, type IntentKey, type IntentTarget, type Origin } from './giveToIntent';
import { IntentChooser } from './IntentChooser';
import { LabelCard } from './LabelCard';

/**
 * The dynamic import keeps the editor out of this module's own code. It is drawn only once an
 * intent has been opened.
 */
const IntentEditorDialog = lazyDialog(() => import('../intents/IntentEditorDialog'), 'IntentEditorDialog');

interface Props {
  open: boolean;
  onClose(): void;
  /** A text, or the sentences of one message. */
  source: string | string[];
  /** How the parser has read it. Without an intent it counts as none. */
  label?: TrainingExampleRecord;
  /** The intent in whose list the text stands. */
  listedUnder?: IntentKey;
  /** What the filter begins with. */
  classFilter?: string;
  /** Joins the intent's responses with every add. */
  explanation?: string;
  /** What the text leaves when it is added. */
  origin?: Origin;
  /**
   * Told of a choice from the source line, the label card or the chooser. A mere change of class
   * does not call it, nor does an add.
   */
  onChoose?(target: IntentTarget): void;
  /**
   * Called once the write has gone through, so a failed add is not reported.
   */
  onAdded?(target: IntentTarget): void;
}

/** Gives one text, and other wordings of it, to an intent. Only the filter and the tense stay from text to text. */
export function AddExampleDialog(props: Props): ReactNode {
  // Kept above `AddExample`, whose key is the source: another text remounts it and clears the
  // rest. `classFilter` counts only when this dialog mounts, and later values of the prop are
  // ignored.
  const [filter, setFilter] = useState(props.classFilter ?? '');
  // Set from the label card alone. The +past, +future and +default buttons send their own tense
  // and leave this one as it is.
  const [tense, setTense] = useState<Tense>();
  return (
    <SideDialog open={props.open} onClose={props.onClose} title="Add Intent training data" maxWidth="md">
      <AddExample key={String(props.source)} {...props} kept={{ filter, setFilter, tense, setTense }} />
    </SideDialog>
  );
}

interface Kept {
  filter: string;
  setFilter(filter: string): void;
  tense: Tense | undefined;
  setTense(tense: Tense): void;
}

function AddExample({
  source,
  label: given,
  listedUnder,
  explanation,
  origin,
  kept,
  ...host
}: Props & { kept: Kept }) {
  const gateway = useGateway();
  // Others can still look through the intents and choose one, but they get neither the text card
  // nor the label card's add.
  const mayWrite = isStaff(useSessionUser());
  // Rebuilt so that `intent` and `sentiment` are plain strings from here on. A label with an empty
  // or missing intent becomes undefined.
  const label = given?.intent
    ? { ...given, intent: given.intent, sentiment: given.sentiment ?? '' }
    : undefined;
  // `flat` turns a single text into a list of one and leaves a list as it is.
  const parts = [source].flat();
  const sentences = parts.length > 1 ? parts : (parts[0] ?? '').split('.');

  // The sentiment falls back with || and not ??, because a label without one carries '' here.
  const [selected, setSelected] = useState<IntentKey>({
    sentiment: label?.sentiment || 'inform_neutral_long',
    intent: label?.intent ?? '',
  });
  const listedClasses = useRef(new Set<string>());
  const [text, setText] = useState(parts.join(' '));
  const [alternatives, setAlternatives] = useState<string[]>([]);
  const [ticked, setTicked] = useState<string[]>([]);
  const editor = useOpened<IntentKey>();
  // Two deeds, each with its own status line: a rewrite neither blocks an add nor overwrites its
  // message.
  const adding = useDeed();
  const rewriting = useDeed();

  function choose(intent: IntentKey) {
    setSelected(intent);
    // The host gets a complete target even before a tense has been chosen; 'default' stands in.
    host.onChoose?.({ ...intent, tense: kept.tense ?? 'default' });
  }

  /** Who returns to a class finds the choice as it was left. */
  function changeSentiment(sentiment: string) {
    listedClasses.current.add(selected.sentiment);
    setSelected({ sentiment, intent: listedClasses.current.has(sentiment) ? selected.intent : '' });
  }

  // Replaces the list of wordings. Doubles must go, because each wording serves as its own React
  // key and as the mark of its tick. Ticks survive only for wordings that are offered again.
  function offer(texts: string[]) {
    setAlternatives([...new Set(texts)]);
    setTicked((before) => before.filter((each) => texts.includes(each)));
  }

  function add(typed: string, target: IntentTarget) {
    // Ticked wordings go in place of the typed text, as new examples. Only the typed text names
    // what it replaces: the labelled sentence, or the whole source if there is none.
    const gifts =
      ticked.length > 0
        ? ticked.map((each) => ({ text: each }))
        : [{ text: typed, replaces: label?.text || parts.join(' ') }];
    // Gifts and target together are the subject of the deed. Pressing +past twice writes once,
    // while +past followed by +future runs as two adds.
    return adding.run(
      async () => {
        // Thrown inside the deed, so the message appears in the status line like any other
        // failure.
        if (!target.sentiment) throw new Error('Please choose sentiment and intent first!');
        const line = await giveToIntent(gateway, target, gifts, { origin, response: explanation });
        host.onAdded?.(target);
        // Takes the stored wordings off the list, and their ticks with them: of a, b and c with a
        // ticked, b and c remain and nothing is ticked. After a typed text the list is emptied and
        // filled anew.
        if (ticked.length > 0) offer(alternatives.filter((each) => !ticked.includes(each)));
        else {
          offer([]);
          // Not awaited, so the add is reported as done without waiting for the new wordings,
          // which appear whenever they arrive.
          void thesaurus(gateway, typed).then(offer);
        }
        return line;
      },
      JSON.stringify([gifts, target]),
    );
  }

  const rewrite = () =>
    rewriting.run(async () => {
      const texts = await paraphrase(gateway, text, 5).catch(generationFailure);
      offer(texts);
      // An empty answer counts as a success with a message, not as a failure. By then `offer` has
      // already cleared the earlier wordings.
      return texts.length > 0 ? '' : NOTHING_GENERATED_TEXT;
    });

  function tick(alternative: string, isTicked: boolean) {
    setTicked(toggled(ticked, alternative, isTicked));
    // The ticked wording also moves into the text field, where it can be the start of the next
    // rewrite. Taking the tick away leaves the field alone.
    if (isTicked) setText(alternative);
  }

  function addLabelled(target: IntentTarget) {
    // The new state is not readable until the next render, so the target is also passed to `add`
    // directly. The choice moves along for the chooser to show.
    setSelected({ sentiment: target.sentiment, intent: target.intent });
    void add(label?.text ?? '', target);
  }

  return (
    <>
      <SettingsCard title="Text:" isCompact>
        <Stack sx={{ paddingBottom: 1, gap: 0.5 }}>
          {[...new Set(sentences.map((sentence) => sentence.trim()))].filter(Boolean).map((sentence) => (
            <TextButton key={sentence} tone="paperText" onClick={() => setText(sentence)}>
              {sentence === label?.text ? <b>{sentence}</b> : sentence}
            </TextButton>
          ))}
          {listedUnder && (
            <TextButton onClick={() => choose(listedUnder)}>
              Source: {listedUnder.sentiment}-{listedUnder.intent}
            </TextButton>
          )}
        </Stack>
      </SettingsCard>

      {label?.text && (
        <LabelCard
          label={label}
          selected={selected}
          chosenTense={kept.tense}
          onTense={kept.setTense}
          onChoose={choose}
          onOpen={editor.show}
          onAdd={mayWrite ? addLabelled : undefined}
        />
      )}

      {mayWrite && (
        <SettingsCard>
          <Stack sx={{ paddingBlock: 1 }}>
            {adding.statusLine}
            <TextField
              multiline
              label="Past tense"
              value={text}
              onChange={({ target }) => setText(target.value)}
              sx={{ marginBlock: 1.5 }}
            />
            <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
              <Button
                size="small"
                variant="outlined"
                color="secondary"
                loading={rewriting.busy}
                onClick={rewrite}
              >
                rewrite
              </Button>
              {(['past', 'future', 'default'] as const).map((tense) => (
                <Button
                  key={tense}
                  size="small"
                  disabled={!selected.intent}
                  onClick={oncePerTap(() => add(text, { ...selected, tense }))}
                >
                  +{tense}
                </Button>
              ))}
            </Box>
            {rewriting.statusLine}
            {alternatives.map((alternative) => (
              <FormControlLabel
                key={alternative}
                label={<Typography color="textPrimary">{alternative}</Typography>}
                control={
                  <Checkbox
                    size="small"
                    checked={ticked.includes(alternative)}
                    onChange={(_, isTicked) => tick(alternative, isTicked)}
                  />
                }
              />
            ))}
          </Stack>
        </SettingsCard>
      )}

      <IntentChooser
        selected={selected}
        labelled={label?.intent ?? ''}
        filter={kept.filter}
        onFilter={kept.setFilter}
        onSentiment={changeSentiment}
        onChoose={choose}
      />
      {editor.subject && <IntentEditorDialog {...editor.dialog} intent={editor.subject} />}
    </>
  );
}
