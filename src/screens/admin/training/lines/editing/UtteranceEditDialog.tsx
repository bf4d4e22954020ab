/*
 * Builds the dialog in which a line is changed. LineDialog takes the remaining props and calls
 * back with the line and the holdings, from which Cards builds one table: plain objects are cards
 * for fields of the line, and finished elements stand between them in the same order. Whether the
 * signed-in user is staff decides which entries are there and what the pickers offer. The two
 * assignment buttons near the end write to the line's document directly, apart from the field
 * cards.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { arrayUnion, update } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useQuery } from '@/core/data/live/useQuery';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { QUESTION_UTTER_ORDER } from '@/features/conversation/vocabulary/utteranceClasses';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { NO_GROUP } from '@/screens/admin/frames/list/groupRows';
import { AI_LABEL_GROUPS } from '@/screens/admin/frames/optionLists';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { RecordHeading } from '@/screens/admin/frames/record/RecordCards';
import { ButtonBar } from '@/screens/admin/training/ButtonBar';
import { editionChoices, type Holdings, onOffer } from '../editions';
import { classAt, type Line, lineText } from '../Line';
import type { ModuleScope } from '../ModuleScope';
import { useReanalysis } from '../useReanalysis';
import { AsIntentButton } from './AsIntentButton';
import { activeIntents, intentOptions } from './intentOptions';
import { LineActions } from './LineActions';
import { LineDialog, type LineDialogProps, LineStanding } from './LineDialog';
import { LINE_FIELDS } from './lineFields';
import { Rewrites } from './Suggestions';
import { UtteranceTemplateEditor } from './UtteranceTemplateEditor';

interface Surroundings {
  /** The classes that the opener shows. A line can be moved into them, and into the usual classes of questions. */
  classes: string[];
  /**
   * Without it, the two buttons that assign the line to modules are left out, and only the intent
   * button remains.
   */
  scope?: ModuleScope;
}

const USUAL_TARGETS = QUESTION_UTTER_ORDER.filter(
  (name) => name !== 'utter_ask_priorities' && name !== 'utter_ask_progress',
);

/**
 * The keys are what a line stores and the texts are only shown. A text can be reworded freely, but
 * after a changed key, lines that hold the old one no longer match a choice.
 */
const PERSONAS = optionsOf({
  default: 'neutral - can be used for everyone',
  direct: 'direct - assertive and more pushy',
  caring: 'caring - submissive and sweet',
  'non-native': 'non-native english - more simple language',
});

/** Written without the editor's name and the time. */
const PLAIN = { updateExtraChange: undefined };

export function UtteranceEditDialog({
  classes,
  scope,
  ...dialog
}: LineDialogProps & Surroundings): ReactNode {
  const title = (line: Line | undefined) => (
    <>
      Modify Question/Comment
      <Typography component="span" variant="body2" sx={{ display: 'block' }}>
        {line?.template?.text}
      </Typography>
    </>
  );
  return (
    <LineDialog {...dialog} title={title}>
      {(line, { holdings }) => <Cards line={line} holdings={holdings} classes={classes} scope={scope} />}
    </LineDialog>
  );
}

/**
 * A component of its own because it calls hooks, which the function passed to LineDialog, a plain
 * callback, may not do. The cards for modules and programs each look at the other's list: a
 * creator's line with `leadership: ['hear']` and no `category` has to keep a module, while its
 * programs may stay empty.
 */
function Cards({ line, holdings, classes, scope }: Surroundings & { line: Line; holdings: Holdings }) {
  const gateway = useGateway();
  const user = useSessionUser();
  const staff = isStaff(user);
  // The line is passed to onOffer so that drafts it already names stay among the choices. All held
  // programs go in as the third argument, since a module on offer can belong to a program that is
  // not, and still needs its name as the group.
  const pickers = editionChoices(user, onOffer(holdings, line), holdings.programs);
  // Others than staff have no card for intents, so no query is made for them. `intents.data` is
  // still run through intentOptions on each render, so it has to be a list for them as well.
  const intents = useQuery(staff ? activeIntents(gateway) : undefined);
  const moveTargets = [...classes.filter((name) => name !== NO_GROUP), ...USUAL_TARGETS];
  // A creator's line that named nothing would no longer be hers.
  const isLastOf = (other: string[] | undefined) => !staff && !other?.length;

  // biome-ignore format: one line a card
  const cards: CardTable<Line> = [
    staff && <RecordHeading key="heading" heading={`${classAt(line.ref)}:`} id={line.ref.id} />,
    staff && <LineActions key="actions" line={line} moveTargets={moveTargets} />,
    { ...LINE_FIELDS.status, ...PLAIN, title: 'Status' },
    <LineStanding key="standing" line={line} releaseLabel={staff ? 'Remove/Release item' : undefined} />,
    <UtteranceTemplateEditor key="template" title="Text & Explanation" line={line} hasAdvanced={staff} />,
    staff && <Rewrites key="rewrites" text={lineText(line)} hint="Copy and Paste" />,
    { ...LINE_FIELDS.intents, title: 'Follow-up to intent (Multiple ok)', when: staff, selectOptions: intentOptions(intents.data, user.adminIntents), groupFilter: user.adminIntents ? undefined : AI_LABEL_GROUPS },
    { ...PLAIN, editor: 'array', title: 'Agent(s)', params: ['agent'], noLabel: true, when: staff, selectOptions: ['priming', 'reflection', 'routine'] },
    { ...LINE_FIELDS.sentiment, title: 'User Sentiment Filter' },
    <Box key="times" sx={{ display: 'grid', gridTemplateColumns: { sm: '1fr 1fr' }, gap: 1.5, '& > section': { margin: 0 } }}>
      <EditorCards<Line> cards={[{ ...LINE_FIELDS.dayTime, editor: 'multiSelect', selectAtLeastOne: true }, LINE_FIELDS.day]} />
    </Box>,
    { ...PLAIN, editor: 'list', title: 'Leadership Add Text', params: ['leadership'], noLabel: true, when: staff },
    { ...LINE_FIELDS.modules, ...PLAIN, title: 'Add Multiple Modules', selectOptions: pickers.modules, selectAtLeastOne: isLastOf(line.category) },
    { ...LINE_FIELDS.programs, ...PLAIN, title: 'Add Fallback Programs', selectOptions: pickers.programs, selectAtLeastOne: isLastOf(line.leadership) },
    LINE_FIELDS.lifeStages,
    { ...LINE_FIELDS.session, editor: 'array', title: 'Session(s)' },
    staff && <Assignments key="assignments" line={line} scope={scope} />,
    { ...LINE_FIELDS.tenses, ...PLAIN, title: 'Question tense', when: staff },
    { ...LINE_FIELDS.persona, ...PLAIN, title: 'persona', when: staff, selectOptions: PERSONAS },
    { ...PLAIN, editor: 'list', title: 'Author(s)', params: ['author'], noLabel: true, when: staff },
  ];
  // Elements left out by `staff &&` stand in the table as `false`, while field cards are switched
  // by `when`.
  return <EditorCards cards={cards} />;
}

function Assignments({ line, scope }: { line: Line; scope: ModuleScope | undefined }) {
  // The intent button and the status text below share this one instance. The status is looked up
  // by the path of the line's document.
  const reanalysis = useReanalysis();
  // Empty when the scope has no program; "Only this topic" then writes an empty list over the
  // line's `category`.
  const category = scope?.program ? [scope.program] : [];
  // Lines name modules by their base key, so 'hear.listening' becomes 'hear' before it is written.
  const modules = stripValueVariant(scope?.modules.map(({ value }) => value) ?? []);
  // The first button adds to what the line names, the second replaces it. With the modules hear
  // and draft in scope and hear as its module, a line with `leadership: ['calm']` gets ['calm',
  // 'hear', 'draft'] from the first and ['hear'] from the second.
  return (
    <>
      <ButtonBar>
        {scope && (
          <>
            <DeedButton
              deed={() =>
                update(line.ref, { leadership: arrayUnion(...modules), category: arrayUnion(...category) })
              }
            >
              Add cat & quality
            </DeedButton>
            <DeedButton
              deed={() => update(line.ref, { leadership: [stripValueVariant(scope.module)], category })}
            >
              Only this topic
            </DeedButton>
          </>
        )}
        <AsIntentButton line={line} reanalysis={reanalysis} />
      </ButtonBar>
      {reanalysis.statusLine(line.ref.path)}
    </>
  );
}
