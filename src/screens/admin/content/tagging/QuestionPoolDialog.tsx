/*
 * Offers an item's proposed questions and turns a chosen one into an inactive line of the question
 * pool. `Pool` waits for the proposal document and the editions, then works out which texts were
 * taken and whether the item may be used for new lines. A press in `Proposal` goes through `take`
 * to `addQuestionToPool`, which writes into the same proposal document that `Pool` reads. There
 * `questionIds` feeds the question manager, and `checked` marks the taken proposals.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { Virtuoso } from 'react-virtuoso';
import { tellRefusal } from '@/core/data/errors/tellRefusal';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { together } from '@/core/data/live/together';
import { useDocument } from '@/core/data/live/useDocument';
import type { ContentRecord } from '@/core/data/records/content';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { textsIn } from '@/core/data/storedValues';
import { pickOne } from '@/core/platform/chance';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { ListSettingEditor } from '@/features/editors/texts/ListSettingEditor';
import { NoRows, StaffLoading } from '@/screens/admin/frames/list/StaffPage';
import { authorName } from '@/screens/admin/frames/record/authorName';
import type { EditorProps } from '@/screens/admin/frames/record/RecordDialog';
import { useEditions } from '@/screens/admin/training/lines/useEditions';
import { QuestionManager } from '@/screens/admin/training/questions/QuestionManager';
import { addQuestionToPool, isLongEnough, QUESTION_POOL_TYPES } from './questionPool';

interface Props extends EditorProps {
  item: ContentRecord;
  explanations?: string[];
  actions?: string[];
}

export function QuestionPoolDialog(props: Props) {
  return (
    <SideDialog open={props.open} onClose={props.onClose} fullScreen title="Question Inspiration Pool">
      <Pool {...props} />
    </SideDialog>
  );
}

function Pool({ id, item, explanations, actions }: Props) {
  const gateway = useGateway();
  const user = useSessionUser();
  const editions = useEditions();
  const pool = useDocument(gateway.contentProposal(id, 'questions'));

  // The two reads are treated as one, so the code below runs only when both are there. These
  // returns must stay after the hooks, because React needs the same hooks in the same order on
  // each render.
  const { status, retry } = together([pool, editions]);
  if (status === 'failed') return <LoadFailure what="The questions" onRetry={retry} />;
  if (status === 'loading') return <StaffLoading />;

  const proposals = textsIn(pool.data?.questions, explanations, actions);
  // A proposal is known by its text alone. If its wording changes, it counts as one that was not
  // taken.
  const taken = textsIn(pool.data?.checked);
  const lineIds = textsIn(pool.data?.questionIds);
  // The access rules refuse a creator's line that names a value of somebody else.
  const isOwn = (value: string) => editions.mayChange({ leadership: [value] });
  // The item holds a single program but a list of modules, hence the array around the first.
  // Values the user may not change are dropped, so that they do not get into the new line.
  const programs = textsIn([item.leadership_category]).filter(isOwn);
  const modules = textsIn(item.leadership_quality).filter(isOwn);
  // The item needs a program, and at least one program or module must be left after the filter.
  // With somebody else's program and one module of the user's own, `programs` is empty and
  // `modules` has one entry, so questions can still be taken. Without a program they cannot,
  // whatever the modules are.
  const isFiled = Boolean(item.leadership_category) && programs.length + modules.length > 0;

  function take(text: string, utteranceClass: string) {
    // Picked anew for each press, so two lines made from one proposal may carry different
    // explanations. Without any conclusions the explanation is an empty text.
    const explanation = pickOne(textsIn(explanations)) ?? '';
    // Nothing waits for the write, so its failure has to be caught here to reach the user.
    addQuestionToPool(gateway, id, {
      text,
      utteranceClass,
      explanation,
      author: authorName(user),
      programs,
      modules,
    }).catch(tellRefusal);
  }

  // Virtuoso keeps only the rows near the visible part mounted and needs a set height to know
  // which those are. A row that scrolls away loses its state, which is why the taken mark comes
  // from `Pool` and is not kept in the row.
  return (
    <Stack sx={{ gap: 2, maxWidth: 1100, marginInline: 'auto' }}>
      <Typography>
        These questions are auto generated and have the purpose to inspire to make high quality questions.
        Once they are selected they will be added as inactive in the question pool. From there the questions
        can be activated and improved.
      </Typography>
      {lineIds.length > 0 && <QuestionManager searchByUtterIds={lineIds} />}
      <ListSettingEditor
        title="Overview of questions proposed"
        content={{ checked: taken.length > 0 ? taken : undefined }}
        params={['checked']}
        noLabel
        access={false}
      />
      <div>
        <Typography sx={{ fontWeight: 700 }}>
          Each question is just an inspiration and usually needs to be modified, to use one inspiration choose
          one of the 3 options below:
        </Typography>
        {QUESTION_POOL_TYPES.map(({ meaning }) => (
          <Typography key={meaning} sx={{ color: 'errorText' }}>
            {meaning}
          </Typography>
        ))}
      </div>
      {!isFiled && <Typography color="textSecondary">Choose the program of this content first.</Typography>}
      {proposals.length === 0 ? (
        <NoRows>There are no proposals yet.</NoRows>
      ) : (
        <Virtuoso
          style={{ height: 700 }}
          data={proposals}
          computeItemKey={(_, text) => text}
          itemContent={(_, text) => (
            <Proposal
              text={text}
              isTaken={taken.includes(text)}
              mayTake={isFiled && isLongEnough(text)}
              onTake={take}
            />
          )}
        />
      )}
    </Stack>
  );
}

/**
 * `mayTake` joins a condition of the item, that it is filed, with one of the text, its length.
 * `isTaken` only changes how the text looks: a taken proposal can be taken again, for instance as
 * another type.
 */
interface ProposalProps {
  text: string;
  isTaken: boolean;
  mayTake: boolean;
  onTake(text: string, utteranceClass: string): void;
}

/**
 * `oncePerTap` guards the click because each call of `onTake` stores one more line.
 */
function Proposal({ text, isTaken, mayTake, onTake }: ProposalProps) {
  return (
    <Box role="group" aria-label={text} sx={ROW}>
      {QUESTION_POOL_TYPES.map(({ button, utteranceClass }) => (
        <Button
          key={button}
          variant="outlined"
          color="secondary"
          size="small"
          disabled={!mayTake}
          onClick={oncePerTap(() => onTake(text, utteranceClass))}
        >
          {button}
        </Button>
      ))}
      <Typography sx={[{ flex: '1 1 280px' }, isTaken && { color: 'successText', fontWeight: 700 }]}>
        {text}
      </Typography>
    </Box>
  );
}

/**
 * Declared below its use, which works because `Proposal` reads it only when it renders, after the
 * whole module has run.
 */
const ROW = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 1,
  boxSizing: 'border-box',
  minHeight: 50,
  paddingBlock: 0.75,
  borderBottom: 1,
  borderColor: 'hairline',
};
