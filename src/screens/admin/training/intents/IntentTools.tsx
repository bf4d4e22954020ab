/*
 * Puts buttons on an intent's page that open other training screens in a full-screen dialog.
 * IntentTools and DynamicResponses choose the screens and narrow them to the intent, and both
 * leave button, dialog and heading to IntentTool. The user's roles decide which buttons appear.
 * The screens are imported dynamically, with a progress display while they load.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { cutText } from '@/core/data/cutText';
import type { IntentRecord } from '@/core/data/records/training';
import { isAdmin, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { lazyComponent } from '@/core/widgets/lazyComponent';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { AFFIRMATION_UTTERS } from '@/features/conversation/vocabulary/affirmationUtters';
import { ButtonBar } from '../ButtonBar';

/**
 * The dynamic import keeps this screen's code out of the intent editor's own. The string names the
 * component to take from the module.
 */
const TrainingDataAdminPage = lazyComponent(
  () => import('../data/TrainingDataAdminPage'),
  'TrainingDataAdminPage',
  <LoadingProgress />,
);
const QuestionManager = lazyComponent(
  () => import('../questions/QuestionManager'),
  'QuestionManager',
  <LoadingProgress />,
);

const IntentContentManager = lazyComponent(
  () => import('@/screens/admin/content/creator/contents/IntentContentManager'),
  'IntentContentManager',
  <LoadingProgress />,
);

/**
 * Just the fields used here, so a caller need not hold a whole record.
 */
type Intent = Pick<IntentRecord, 'intent' | 'sentiment' | 'examples' | 'responses'>;

/** The ways from an intent to the other training screens. */
export function IntentTools({ intent }: { intent: Intent }): ReactNode {
  // Renamed because `intent` is both the record and, inside it, the record's name.
  const { sentiment, intent: name } = intent;
  // Follow-up questions are open to whoever sees the bar, content needs staff rights, and the
  // check of training data needs admin rights.
  const user = useSessionUser();
  return (
    <ButtonBar>
      <IntentTool intent={intent} label="Add follow-up questions">
        <QuestionManager searchByIntent={name} />
      </IntentTool>
      {isStaff(user) && (
        <IntentTool intent={intent} label="Add content">
          <IntentContentManager intent={name} />
        </IntentTool>
      )}
      {isAdmin(user) && (
        <IntentTool intent={intent} label="Check training data" isPage>
          <TrainingDataAdminPage moveTo={{ sentiment, intent: name }} />
        </IntentTool>
      )}
    </ButtonBar>
  );
}

/** Leads to the lines that serve as the intent's further responses. */
export function DynamicResponses({ intent }: { intent: Intent }): ReactNode {
  // The same screen as for follow-up questions, narrowed further to the affirmation utterances.
  return (
    <IntentTool intent={intent} label="Add dynamic responses">
      <QuestionManager searchByIntent={intent.intent} searchUtterancesFilter={AFFIRMATION_UTTERS} />
    </IntentTool>
  );
}

/**
 * The intent serves the heading and the preview of examples. The children have to be given their
 * intent separately.
 */
interface ToolProps {
  intent: Intent;
  /**
   * Text of the button alone. The dialog's heading is the same for every tool.
   */
  label: string;
  /** A whole page brings its own margins. */
  isPage?: boolean;
  /**
   * Shown inside the dialog, with padding around them unless `isPage` is set.
   */
  children: ReactNode;
}

/** A button that shows its children over the whole screen, under the intent's name. */
function IntentTool({ intent, label, isPage, children }: ToolProps) {
  // Each tool keeps its own state, so opening one leaves the others as they are.
  const [isOpen, setIsOpen] = useState(false);
  // Both lists may be missing from a record. With the name `inform_team` and the responses "Good"
  // and "Fine", the heading reads "> inform_team > Good"; without responses it ends after the
  // name. Without examples the preview is left out, otherwise they are joined by commas and cut
  // with a limit of 200.
  const { examples = [], responses = [] } = intent;
  return (
    <>
      <Button onClick={() => setIsOpen(true)}>{label}</Button>
      <SideDialog
        open={isOpen}
        onClose={() => setIsOpen(false)}
        fullScreen
        disablePadding
        title={
          <>
            Add follow up questions / content{' '}
            <Box component="span" sx={{ display: 'block', fontSize: 13, fontWeight: 400, lineHeight: 1.3 }}>
              &gt; {[intent.intent, ...responses.slice(0, 1)].join(' > ')}
            </Box>
          </>
        }
      >
        {examples.length > 0 && (
          <Typography variant="body2" sx={{ margin: 2, marginBottom: 0, color: 'errorText' }}>
            {cutText(examples.join(), 200)} ...
          </Typography>
        )}
        {isPage ? children : <Box sx={{ padding: 2 }}>{children}</Box>}
      </SideDialog>
    </>
  );
}
