/*
 * Lists the questions of one questionnaire and lets staff add and edit them. The questionnaire and
 * its questions are read separately: the first gives the title and the result keys, the second the
 * rows. Opening a row or adding a question puts an id into the shared editor state, and that id
 * brings up the dialog.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { query, type WithId, where } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import { useQuery } from '@/core/data/live/useQuery';
import type { QuestionnaireQuestionRecord } from '@/core/data/records/questionnaire';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { addInactive, nextPosition } from '@/screens/admin/frames/list/addForms';
import {
  ACTIVE_COLUMN,
  type Column,
  column,
  cutColumn,
  fieldColumn,
} from '@/screens/admin/frames/list/columns';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { authorName } from '@/screens/admin/frames/record/authorName';
import { DeedButton } from '@/screens/admin/frames/record/DeedButton';
import { QuestionEditorDialog } from './QuestionEditorDialog';

/**
 * The scale column says Yes if either points field holds a truthy value, so a value of 0 counts as
 * No. The columns are defined outside the component and thus stay the same object between renders.
 */
const COLUMNS: Column<WithId<QuestionnaireQuestionRecord>>[] = [
  fieldColumn('Pos.', 70, 'position'),
  ACTIVE_COLUMN,
  fieldColumn('Category', 110, 'category'),
  cutColumn('Question', 280, 'question'),
  fieldColumn('Type', 100, 'type'),
  fieldColumn('Variant', 120, 'variant'),
  column('Scale', 80, (row) => (row.pointsScaleLikert || row.pointsResponse0 ? 'Yes' : 'No')),
];

/** The questions of one questionnaire, with their editor. */
export function QuestionList({ questionnaireId }: { questionnaireId: string }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // Can be undefined until the document has arrived, hence the optional access further down; the
  // dialog then gets an empty list of keys.
  const questionnaire = useDocument(gateway.questionnaire(questionnaireId)).data;
  // The link is kept on the question, in its array of questionnaire ids, so one question can
  // belong to several questionnaires and an edit shows in all of them.
  const { data, status, retry } = useQuery(
    query(gateway.questions(), where('questionnaires', 'array-contains', questionnaireId)),
  );
  // Holds the id of the opened question, not its row, so the dialog reads the record by its own
  // reference.
  const editor = useOpened<string>();

  // The dialog opens after the record has been created, as it needs the new id. If creating fails,
  // the error goes on to DeedButton and no dialog opens.
  async function addQuestion() {
    // The new question carries this questionnaire's id, without which the query above would not
    // find it. Its position is worked out from the rows loaded at the time of the click.
    const id = await addInactive(gateway.questions(), {
      question: 'NEW QUESTION',
      author: [authorName(user)],
      questionnaires: [questionnaireId],
      position: nextPosition(data.map(({ position }) => position)),
    });
    editor.show(id);
  }

  // The table depends on there being rows and not on the status, so rows already loaded stay
  // visible beside a loading or failure message. The note about having no questions waits for
  // 'ready', so that it is not shown too early.
  return (
    <Box component="section" aria-label="Questions" sx={{ marginTop: 3 }}>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: '8px 16px', margin: 1 }}>
        <Typography variant="h5" component="h2">
          Questions of "{questionnaire?.title}"
        </Typography>
        <DeedButton deed={addQuestion}>Add Question</DeedButton>
      </Box>
      {status === 'loading' && <LoadingProgress />}
      {status === 'failed' && <LoadFailure what="The questions" onRetry={retry} />}
      {status === 'ready' && data.length === 0 && <NoRows>This questionnaire has no questions yet.</NoRows>}
      {data.length > 0 && (
        <StaffTable name="Questions" rows={data} columns={COLUMNS} onOpen={({ id }) => editor.show(id)} />
      )}
      {editor.subject && (
        <QuestionEditorDialog
          {...editor.dialog}
          id={editor.subject}
          customKeys={Object.keys(questionnaire?.resultTexts ?? {})}
        />
      )}
    </Box>
  );
}
