import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { type ReactNode, useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { SelectField } from '@/screens/admin/frames/browse/SelectField';
import { StaffPage } from '@/screens/admin/frames/list/StaffPage';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import type { IntentKey, IntentTarget } from '../assigning/giveToIntent';
import { TrainingMovePanel } from './TrainingMovePanel';
import { listColumns, TrainingTable } from './TrainingTable';
import {
  ALL_CLASSES,
  listedTexts,
  readTrainingText,
  type TrainingText,
  weakestToFront,
} from './trainingData';
import { useTextDeeds } from './useTextDeeds';

const AddExampleDialog = lazyDialog(() => import('../assigning/AddExampleDialog'), 'AddExampleDialog');

const TRAINING_FILTER_SENTIMENTS = [
  ALL_CLASSES,
  'inform_intention_short',
  'inform_positive_short',
  'inform_neutral_short',
  'inform_negative_short',
  'inform_intention_long',
  'inform_positive_long',
  'inform_neutral_long',
  'inform_negative_long',
  'question',
  'chat',
  'inform_measurement',
];

/** The texts from chats that the parser could not place. With `moveTo` the panel for that intent stands open. */
export function TrainingDataAdminPage({ moveTo }: { moveTo?: IntentKey }): ReactNode {
  const [listing, setListing] = useState({
    sentiment: ALL_CLASSES,
    order: 'asc' as 'asc' | 'desc',
    tag: '',
  });
  const { sentiment, order, tag } = listing;
  const [target, setTarget] = useState<IntentTarget | undefined>(moveTo && { ...moveTo, tense: 'default' });
  const [selection, setSelection] = useState<TrainingText[]>([]);
  const opened = useOpened<TrainingText>();
  const { subject } = opened;

  const deselect = (gone: TrainingText[]) =>
    setSelection((before) => before.filter(({ id }) => !gone.some((text) => text.id === id)));
  const deeds = useTextDeeds(deselect);
  const listed = useStaffRows(listedTexts(useGateway(), sentiment, order), readTrainingText);
  const texts = weakestToFront(listed.data).filter(({ intent = '' }) => intent.includes(tag));

  const confirm = (text: TrainingText) =>
    deeds.give([text], { sentiment: text.sentiment ?? '', intent: text.intent ?? '', tense: 'default' });

  function aimAt(next: IntentTarget) {
    setSelection([]);
    setTarget(next);
  }

  return (
    <StaffPage title="New unassigned training data">
      <Box sx={{ margin: 1, marginTop: 2 }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }}>
          <Typography>Intent Tag Filter:</Typography>
          <TextField
            size="small"
            label="sub-intent"
            placeholder="e.g. confidence"
            value={tag}
            onChange={(event) => setListing({ ...listing, tag: event.target.value })}
          />
          <SelectField
            label="Filter Intents:"
            options={TRAINING_FILTER_SENTIMENTS}
            value={sentiment}
            onChange={(chosen) => setListing({ ...listing, sentiment: chosen, order: 'asc' })}
          />
          {sentiment !== ALL_CLASSES && (
            <>
              <Button
                size="small"
                variant="outlined"
                color="secondary"
                onClick={() => setListing({ ...listing, order: 'desc' })}
              >
                Sort Top
              </Button>
              <Button size="small" disabled={deeds.busy} onClick={oncePerTap(() => deeds.retrain(texts))}>
                Retrain
              </Button>
            </>
          )}
        </Box>
        {deeds.statusLine}
      </Box>
      {target?.sentiment && target.intent && (
        <Box sx={{ marginBottom: 2 }}>
          <TrainingMovePanel
            target={target}
            isHeldOpen={moveTo !== undefined}
            selection={selection}
            onTarget={setTarget}
            onSelect={(text) => setSelection([...selection, text])}
            onDeselect={deselect}
            onOpen={opened.show}
          />
        </Box>
      )}
      <TrainingTable
        name="Training data"
        texts={{ ...listed, data: texts }}
        listing={listing}
        columns={listColumns({ open: opened.show, remove: deeds.remove, add: confirm }, deeds.markFalse)}
        maxHeight="max(320px, 100dvh - 250px)"
      />
      {subject && (
        <AddExampleDialog
          {...opened.dialog}
          source={subject.text ?? ''}
          label={subject}
          origin={{ trainingIds: [subject.id] }}
          onChoose={aimAt}
          onAdded={() => deselect([subject])}
        />
      )}
    </StaffPage>
  );
}
