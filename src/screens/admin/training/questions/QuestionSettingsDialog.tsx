/*
 * Edits one question in a dialog. LineDialog supplies the line and the holdings, and Cards turns
 * them into an ordered table that mixes descriptions of editable fields with ready-made elements,
 * which EditorCards draws. The person's role, the mode and the line's class decide which cards
 * appear and what can be chosen in them. About opens the table, and StaffActions closes it for
 * staff.
 */
import SearchIcon from '@mui/icons-material/Search';
import Avatar from '@mui/material/Avatar';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { cutText } from '@/core/data/cutText';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { indicatorIntents, indicatorIntentsQuery } from '@/features/conversation/vocabulary/indicatorIntents';
import {
  RESPONSE_QUESTION_UTTERS,
  UTTERANCE_CLASS_INFO,
} from '@/features/conversation/vocabulary/utteranceClasses';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { AI_LABEL_GROUPS } from '@/screens/admin/frames/optionLists';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import type { IntentKey } from '../assigning/giveToIntent';
import { ButtonBar } from '../ButtonBar';
import { intentDetails } from '../intents/IntentInfoButton';
import { AsIntentButton } from '../lines/editing/AsIntentButton';
import { LineDialog, type LineDialogProps, LineStanding } from '../lines/editing/LineDialog';
import { LINE_FIELDS } from '../lines/editing/lineFields';
import { Explanation, Rewrites } from '../lines/editing/Suggestions';
import { UtteranceTemplateEditor } from '../lines/editing/UtteranceTemplateEditor';
import { administered, editionChoices, type Holdings, onOffer } from '../lines/editions';
import { classAt, type Line, lineText } from '../lines/Line';
import { addedText, moveLine } from '../lines/lineWrites';
import type { Reanalysis } from '../lines/useReanalysis';
import { ClassPurpose } from './GroupBlock';
import type { QuestionMode } from './useQuestionGroups';

const IntentEditorDialog = lazyDialog(() => import('../intents/IntentEditorDialog'), 'IntentEditorDialog');

/**
 * What the dialog needs from the manager besides the line. It is passed through to Cards
 * unchanged.
 */
interface Surroundings {
  mode: QuestionMode;
  /** The manager's text filter. */
  searchTag: string;
  /**
   * The manager's own run, not a new one. An analysis started from a list is therefore also seen
   * here, and can be stopped from here.
   */
  reanalysis: Reanalysis;
}

const AGENTS = optionsOf({ priming: 'Morning Chat', reflection: 'Reflective Chat' });
const PERSONAS = optionsOf({
  default: 'Neutral - Can be used for everyone',
  direct: 'Direct - Assertive and more pushy',
  caring: 'Caring - Submissive and sweet',
  'non-native': 'Non-native english - Very simple language',
});

/**
 * The title function must cope with a missing line or template, and then ends after the dash. The
 * cards are built by a function that receives the line, so they need no such check.
 */
export function QuestionSettingsDialog({
  open,
  onClose,
  lineRef,
  ...around
}: LineDialogProps & Surroundings): ReactNode {
  return (
    <LineDialog
      open={open}
      onClose={onClose}
      lineRef={lineRef}
      title={(line) => `Manage Question - ${line?.template?.text ?? ''}`}
    >
      {(line, { holdings }) => <Cards {...around} line={line} holdings={holdings} />}
    </LineDialog>
  );
}

/**
 * The text doubles as key, which React needs for elements in an array. Two headings in one table
 * must therefore differ in their text.
 */
const heading = (text: string) => (
  <Typography key={text} variant="h5" component="h3" sx={{ marginTop: 3 }}>
    {text}
  </Typography>
);

/**
 * Builds the table in the order in which it is shown. Where a shared field is spread, the keys
 * after it win, so a title or options given here replace the common ones for this dialog only. The
 * filter by label groups applies only to persons without intents of their own.
 */
function Cards({
  line,
  holdings,
  mode,
  searchTag,
  reanalysis,
}: Surroundings & { line: Line; holdings: Holdings }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const staff = isStaff(user);
  const utteranceClass = classAt(line.ref);
  const text = lineText(line);

  // A question may be prepared for a module that is still a draft.
  const own = administered(user, holdings);
  // Only the programs are narrowed to what is on offer for this line. The modules are all those
  // that the person administers, drafts included.
  const offered = { programs: onOffer(own, line).programs, modules: own.modules };
  const choices = editionChoices(user, offered, holdings.programs);

  // Two things must both hold. The person is staff, has intents of their own or came here through
  // an intent, and the class is a response question or one that the mode lists. A staff member
  // with a class in neither list therefore gets no intents card.
  const followsUp =
    Boolean(staff || mode.searchByIntent || user.adminIntents?.length) &&
    [...RESPONSE_QUESTION_UTTERS, ...(mode.searchUtterancesFilter ?? [])].includes(utteranceClass);
  // Without follow-ups no query is made. The hook itself is still called, as hooks may not be
  // skipped between renders.
  const intents = useQuery(followsUp ? indicatorIntentsQuery(gateway) : undefined);
  // Only staff have the search field in which the text can be changed.
  const intentSearch = staff ? searchTag : undefined;

  // biome-ignore format: one line a card
  const cards: CardTable<Line> = [
    <About key="about" line={line} searchTag={searchTag} />,
    { ...LINE_FIELDS.status, title: 'Active in the app' },
    <LineStanding key="standing" line={line} releaseLabel="Remove item" />,
    <UtteranceTemplateEditor key="template" title="Question/Text and Explanation/Inspiration" line={line} hasAdvanced={utteranceClass.includes('_level')} />,
    <Explanation key="explanation" text={text} />,
    <Rewrites key="rewrites" text={text} hint="You can copy an example and paste it as a new text/question." />,
    heading('Time Filters'),
    { editor: 'multiSelect', title: 'AI Routine (Mindset vs Reflection)', params: ['agent'], noLabel: true, selectOptions: AGENTS, emptyStage: 'No chatbot option', selectAtLeastOne: true },
    { ...LINE_FIELDS.dayTime, editor: 'array' },
    LINE_FIELDS.day,
    heading('Situation Filters'),
    { ...LINE_FIELDS.session, editor: 'array', title: 'Chat Progress Level' },
    { ...LINE_FIELDS.tenses, title: 'Optional: Question Tense', emptyStage: 'Every tense' },
    { ...LINE_FIELDS.sentiment, title: 'User Sentiment (negative, neutral, positive)' },
    heading('Persona Filters'),
    { ...LINE_FIELDS.persona, title: 'Optional: Personality Preference', selectOptions: PERSONAS, emptyStage: 'Every persona' },
    LINE_FIELDS.lifeStages,
    heading('Program Filters'),
    { ...LINE_FIELDS.intents, title: 'Follow-up AI Intents', when: followsUp, selectOptions: indicatorIntents(intents.data).options, besideOption: intentDetails, searchTag: intentSearch, groupFilter: user.adminIntents ? undefined : AI_LABEL_GROUPS },
    { ...LINE_FIELDS.modules, title: 'Related Modules', labels: ['Modules'], noLabel: false, selectOptions: choices.modules, selectAtLeastOne: true },
    { ...LINE_FIELDS.programs, title: 'Related Programs', labels: ['Programs'], noLabel: false, selectOptions: choices.programs, selectAtLeastOne: true },
    <Typography key="id" variant="body2" color="textSecondary">Unique ID value: {line.ref.id}</Typography>,
    staff && <StaffActions key="actions" line={line} reanalysis={reanalysis} />,
  ];
  return <EditorCards cards={cards} />;
}

/**
 * Tells what is known of the line without offering to change it: its class, the result of the
 * analysis, its editors and the filter in use. The button by the topic opens the editor of that
 * intent.
 */
function About({ line, searchTag }: { line: Line; searchTag: string }) {
  const editor = useOpened<IntentKey>();
  const utteranceClass = classAt(line.ref);
  // Mind the names: the stored `intent` is called sentiment here, and the stored `topic` is what
  // the dialog receives as `intent`. A line that was never analysed gets an empty topic, which
  // hides the row and its button. The authors default to an empty list, and repeats are dropped
  // before drawing because each name is a key: a, b, a gives two avatars.
  const { nlu: { intent: sentiment = '', topic = '', topicAcc } = {}, author = [] } = line;
  return (
    <>
      <Typography sx={{ fontWeight: 700 }}>{utteranceClass}</Typography>
      <ClassPurpose text={UTTERANCE_CLASS_INFO[utteranceClass]?.description} />
      {topic.length > 1 && (
        <Typography variant="body2">
          {`${sentiment} / ${topic} (${topicAcc})`}
          <IconButton
            size="small"
            title="Show the intent"
            aria-label="Show the intent"
            onClick={() => editor.show({ sentiment, intent: topic })}
          >
            <SearchIcon fontSize="small" />
          </IconButton>
        </Typography>
      )}
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 0.5, marginBlock: 1 }}>
        Editors:
        {[...new Set(author)].map((name) => (
          <Avatar
            key={name}
            role="img"
            title={name}
            aria-label={name}
            sx={{ width: 28, height: 28, fontSize: 13, bgcolor: 'secondary.main', color: 'onSecondary' }}
          >
            {cutText(name, 2)}
          </Avatar>
        ))}
      </Box>
      <Typography variant="body2" color="textSecondary">
        Filter: {searchTag || 'n/a'}
      </Typography>
      {editor.subject && <IntentEditorDialog {...editor.dialog} intent={editor.subject} />}
    </>
  );
}

/**
 * Moves a line to another class, or has it analysed as an intent. The two report separately: the
 * move through its own `useDeed`, the analysis through the shared run. There only an outcome filed
 * under this line's path is shown, while progress appears whatever it belongs to.
 */
function StaffActions({ line, reanalysis }: { line: Line; reanalysis: Reanalysis }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const ownClass = classAt(line.ref);
  // Starts at the line's present class. That class is also appended to the options, so the field
  // has a matching choice even when the class is not a response question.
  const [target, setTarget] = useState(ownClass);
  const { run, statusLine } = useDeed();
  // The text for the status line is made only after the move has succeeded. A rejected move passes
  // its error on to `run` instead.
  const move = () => moveLine(gateway, user, line.ref, target).then(() => addedText(target));
  return (
    <>
      <ButtonBar>
        <SelectField
          label="Move to ... "
          options={[...RESPONSE_QUESTION_UTTERS, ownClass]}
          value={target}
          onChange={setTarget}
        />
        <Button onClick={oncePerTap(() => run(move))}>Move to</Button>
      </ButtonBar>
      {statusLine}
      <ButtonBar>
        <AsIntentButton line={line} reanalysis={reanalysis} />
      </ButtonBar>
      {reanalysis.statusLine(line.ref.path)}
    </>
  );
}
