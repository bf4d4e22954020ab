/*
 * Leads the author from a parsed text to a stored line: sentiment, topic, class, parameters,
 * saving. The choices gather in one draft, which starts with the class that the parser named, and
 * the later steps appear once the draft holds what they build on. Beside this, a search for
 * similar questions supplies the classes offered in step 4. It also tells whether the question is
 * stored already, which turns saving into modifying.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { Fragment, type ReactNode, useEffect } from 'react';
import { lookupValueField, stripValueVariant } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { Loaded } from '@/core/widgets/status/Loaded';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { swapIntentPrefix } from '@/features/conversation/vocabulary/intentName';
import {
  classTitle,
  LEAD_QUESTION_UTTERS,
  QUESTION_UTTER_ORDER,
  UTTERANCE_CLASS_INFO,
} from '@/features/conversation/vocabulary/utteranceClasses';
import { isOffered } from '@/features/editors/options';
import { useDraftRecord } from '@/features/editors/useDraftRecord';
import { PROGRAM_PILLARS } from '@/screens/admin/frames/optionLists';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { giveToIntent } from '../assigning/giveToIntent';
import type { ParserReply } from '../checks/askParser';
import { Note } from '../intents/Note';
import { LineTable } from '../lines/cards/LineTable';
import { administered, isForeign } from '../lines/editions';
import type { LineRef } from '../lines/Line';
import { sameQuestion, seesHits } from '../lines/manager/textSearch';
import type { Editions } from '../lines/useEditions';
import { Block, Choice, Columns } from './Block';
import { Parameters } from './Parameters';
import { modifyQuestion, type QuestionDraft, saveQuestion } from './questionWrites';
import { SentimentBlock, SentimentChoices, TopicBlock } from './readingBlocks';
import type { Indicators } from './TopicTreeDialog';
import { hasPrefix, intentOfTopic, isQuestionClass } from './topicChoices';
import { type References, useReferences } from './useReferences';

const UtteranceEditDialog = lazyDialog(
  () => import('../lines/editing/UtteranceEditDialog'),
  'UtteranceEditDialog',
);

interface Props {
  text: string;
  reply: ParserReply;
  editions: Editions;
  indicators: Indicators;
  /** Those of similar questions, also from earlier checks. */
  classes: string[];
  /**
   * The caller has to add these names to `classes`, without duplicates. As long as one of them is
   * missing there, they are reported again after the next render.
   */
  onClasses(found: string[]): void;
  onAddNew(): void;
}

/** Steps 2 to 6, for one text that the parser has read. */
export function QuestionSteps({
  text,
  reply,
  editions,
  indicators,
  classes,
  onClasses,
  onAddNew,
}: Props): ReactNode {
  const gateway = useGateway();
  const user = useSessionUser();
  const { draft, change } = useDraftRecord<QuestionDraft>({ questionSentiment: reply.intent.name });
  const { run, busy, hasMessage: hasFailed, statusLine } = useDeed();
  const editor = useOpened<LineRef>();

  const isQuestion = isQuestionClass(draft.questionSentiment);
  // The hook has to run on every render, so the condition sits in its argument: only the text of a
  // question is handed over for the search.
  const references = useReferences(isQuestion ? text : '');
  const { close, vague } = references;
  // Only a line that the author may change, and that is not foreign to the author's holdings,
  // counts as stored. If the same question exists solely in other lines, the button says "Save"
  // and a new line is written.
  const stored = sameQuestion(
    close.data,
    text,
    (line) => editions.mayChange(line) && !isForeign(editions.holdings, line),
  );
  // Takes the class names from both searches. A class found by both stands here twice.
  const found = [...close.groups.keys(), ...vague.groups.keys()];
  // `found` is a new array on each render, so a dependency list would hold nothing back. The test
  // for a missing name is what ends the cycle of reporting and rendering. It runs as an effect
  // because the caller may set state in response, which must not happen during a render.
  useEffect(() => {
    if (found.some((name) => !classes.includes(name))) onClasses(found);
  });
  // A question that is like no other needs a class too.
  const isAlone =
    classes.length === 0 && found.length === 0 && close.status === 'ready' && vague.status === 'ready';
  // Both searches must be ready, so neither a running nor a failed one passes for "no similar
  // question". Then a user for whom `seesHits` holds is offered the whole `QUESTION_UTTER_ORDER`.
  // Others keep the empty `classes`, and step 4 stays hidden for them.
  const offered = isAlone && seesHits(user) ? QUESTION_UTTER_ORDER : classes;
  // Once a class is chosen, steps 4 and 5 stay open even if the sentiment is then changed to one
  // that is no question.
  const showsClasses = Boolean(draft.topic && (draft.utteranceClass || (isQuestion && offered.length > 0)));

  // `map` makes a new array, so `reverse` does not disturb the list that `administered` returned.
  // A user without `adminPrograms`, or with an empty list, gets the general `PROGRAM_PILLARS`.
  const programs = user.adminPrograms?.length
    ? administered(user, editions.holdings)
        .programs.map(({ value, text }) => ({ value, text }))
        .reverse()
    : PROGRAM_PILLARS;
  // Derived anew on each render, so `isPublicModule` always belongs to the module that the draft
  // holds at that moment.
  const authoring = {
    user,
    isPublicModule: lookupValueField(editions.holdings.modules, draft.module, 'program') === PUBLIC_EDITION,
    programs: programs.map(({ value }) => value),
  };

  // Sets the topic together with its intent for the present sentiment. For staff the choice has an
  // effect of its own: the text is given to the intent right away, without waiting for "Save".
  function chooseTopic(topic: string) {
    const sentiment = draft.questionSentiment;
    const intent = intentOfTopic(topic, sentiment);
    const indicator = indicators.byName.get(swapIntentPrefix('inform_indicator_', intent));
    // The first quality of the indicator suggests a module. It is taken over only if the pickers
    // offer it; otherwise nothing is spread and a module chosen before stays as it is.
    const module = stripValueVariant(indicator?.qualities?.[0]);
    change({ topic, intent, ...(isOffered(editions.pickers.modules, module) && { module }) });
    if (isStaff(user) && hasPrefix(topic)) {
      // Many a topic has no intent in this class, which is no fault of the author's.
      giveToIntent(gateway, { sentiment, intent, tense: 'default' }, [{ text }]).catch(console.warn);
    }
  }

  async function write() {
    // Modifying may move the line to another class, so the editor opens at the place that
    // `modifyQuestion` returns, not at `stored.ref`. After a plain save no editor opens; step 6
    // offers "Add New" once the search finds the line.
    if (stored) editor.show(await modifyQuestion(gateway, stored.ref, draft, authoring));
    else await saveQuestion(gateway, text, draft, authoring);
    return '';
  }

  // Until the search has answered, nobody knows whether the question exists.
  const writeButton = (
    <Button loading={busy || close.status === 'loading'} onClick={oncePerTap(() => run(write))}>
      {stored ? 'Modify' : 'Save'}
    </Button>
  );

  // The same button stands in step 5 and in step 6, but step 6 replaces it with "Add New" while a
  // stored line is found. Choosing a class in step 4 also sets `isLead` anew, so a lead switch
  // turned in step 5 is overwritten when the class changes.
  return (
    <>
      <SentimentBlock text={text}>
        <SentimentChoices
          reply={reply}
          chosen={draft.questionSentiment}
          onChoose={(questionSentiment) => change({ questionSentiment })}
        />
      </SentimentBlock>
      <TopicBlock
        reply={reply}
        text={text}
        indicators={indicators}
        isAwaited={!showsClasses}
        chosen={draft.topic}
        onChoose={chooseTopic}
      />
      {draft.topic && !isQuestion && !showsClasses && (
        <Note>Only a question or a request becomes a line of the bot.</Note>
      )}
      {showsClasses && (
        <Box
          sx={{
            display: 'grid',
            gap: 2,
            alignItems: 'start',
            gridTemplateColumns: { md: draft.utteranceClass ? '1fr 2fr' : '1fr' },
          }}
        >
          <ClassBlock
            classes={offered}
            chosen={draft.utteranceClass}
            onChoose={(utteranceClass) =>
              change({ utteranceClass, isLead: LEAD_QUESTION_UTTERS.includes(utteranceClass) })
            }
          />
          {draft.utteranceClass && (
            <Stack sx={{ gap: 2, minWidth: 0 }}>
              <Block title="5. Select question parameters and filters:" isAwaited={!draft.module}>
                <Parameters
                  draft={draft}
                  onChange={change}
                  editions={editions}
                  programs={programs}
                  action={writeButton}
                />
                {statusLine}
              </Block>
              {draft.module && (
                <Block title="6. Save, adjust or add next question:" isAwaited>
                  {/* A refused line is still found for a moment after the refusal. */}
                  {stored && !busy && !hasFailed ? (
                    <>
                      <Button onClick={oncePerTap(onAddNew)}>Add New</Button>
                      <Typography role="status" sx={{ marginTop: 1 }}>
                        This question is (now) available. Do you want to add a new item?
                      </Typography>
                    </>
                  ) : (
                    writeButton
                  )}
                </Block>
              )}
            </Stack>
          )}
        </Box>
      )}
      {isQuestion && <ReferenceBlock text={text} references={references} onEdit={editor.show} />}
      {editor.subject && <UtteranceEditDialog {...editor.dialog} lineRef={editor.subject} classes={found} />}
    </>
  );
}

function ClassBlock(props: { classes: string[]; chosen: string | undefined; onChoose(name: string): void }) {
  return (
    <Block title="4. Select intention and timing of question:" isAwaited={!props.chosen}>
      <Columns>
        {props.classes.map((utteranceClass) => {
          // A class without an entry in the table is still offered, as "Questions > " followed by
          // its raw name and without a note. The defaults also fill in for an entry that lacks one
          // of the fields.
          const {
            type = 'Questions',
            name = utteranceClass,
            description,
          } = UTTERANCE_CLASS_INFO[utteranceClass] ?? {};
          return (
            <Choice
              key={utteranceClass}
              label={`${type} > ${name}`}
              note={description}
              isChosen={utteranceClass === props.chosen}
              onChoose={() => props.onChoose(utteranceClass)}
            />
          );
        })}
      </Columns>
    </Block>
  );
}

function ReferenceBlock(props: { text: string; references: References; onEdit(ref: LineRef): void }) {
  const { close, vague } = props.references;
  // Each search has its own `Loaded`, so the results of one can appear while the other is still
  // running. "No utterances" stands only behind the title of a search that gave no groups. The
  // text is trimmed for the tables, just as `saveQuestion` trims it before storing.
  return (
    <Block title="Reference questions and samples:">
      {Object.entries({ 'Next to this text': close, 'With a similar beginning': vague }).map(
        ([title, search]) => (
          <Loaded
            key={title}
            live={search}
            what="Similar questions"
            loading={<LoadingProgress type="LinearProgress" />}
          >
            <Typography component="h3" color="textSecondary" sx={{ marginTop: 2 }}>
              {title}: {search.groups.size === 0 && 'No utterances'}
            </Typography>
            {[...search.groups].map(([name, lines]) => (
              <Fragment key={name}>
                <Typography component="h4" sx={{ marginTop: 1, fontWeight: 700 }}>
                  {classTitle(name)} : {lines.length} sample(s)
                </Typography>
                <LineTable label={name} lines={lines} searched={props.text.trim()} onEdit={props.onEdit} />
              </Fragment>
            ))}
          </Loaded>
        ),
      )}
    </Block>
  );
}
