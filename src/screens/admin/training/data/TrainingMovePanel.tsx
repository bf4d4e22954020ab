import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import TextField from '@mui/material/TextField';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { Panel } from '@/core/widgets/settings/Panel';
import { TENSES } from '@/features/conversation/vocabulary/tenses';
import { useStaffRows } from '@/screens/admin/frames/list/useStaffRows';
import type { IntentTarget } from '../assigning/giveToIntent';
import { TargetName } from '../assigning/TargetName';
import { RadioRow } from '../RadioRow';
import { panelColumns, TrainingTable } from './TrainingTable';
import { readTrainingText, type TrainingText, textsToSearch, weakestTextsOf } from './trainingData';
import { useTextDeeds } from './useTextDeeds';

interface Props {
  target: IntentTarget;
  isHeldOpen: boolean;
  selection: TrainingText[];
  onTarget(target: IntentTarget): void;
  onSelect(text: TrainingText): void;
  onDeselect(texts: TrainingText[]): void;
  onOpen(text: TrainingText): void;
}

/** It does not follow the target: so the texts of one intent can be moved to another. */
type Source = { intent: string } | { sentiment: string; key: string };

/** Finds texts that may belong to the target, and moves many at once. */
export function TrainingMovePanel({
  target,
  isHeldOpen,
  selection,
  onTarget,
  onSelect,
  onDeselect,
  onOpen,
}: Props) {
  const gateway = useGateway();
  const [source, setSource] = useState<Source | undefined>(
    isHeldOpen ? { intent: target.intent } : undefined,
  );
  const [key, setKey] = useState('');
  const deeds = useTextDeeds(onDeselect);
  const found = useStaffRows(
    source &&
      ('key' in source ? textsToSearch(gateway, source.sentiment) : weakestTextsOf(gateway, source.intent)),
    readTrainingText,
  );
  const sought = source && 'key' in source ? source.key.toLowerCase() : '';
  const texts = found.data.filter(({ text = '' }) => text.toLowerCase().includes(sought));

  const isTicked = ({ id }: TrainingText) => selection.some((text) => text.id === id);
  const ticked = texts.filter(isTicked);

  const columns = panelColumns(
    { open: onOpen, remove: deeds.remove, add: (text) => deeds.give([text], target) },
    isTicked,
    (text, isChosen) => (isChosen ? onSelect(text) : onDeselect([text])),
  );

  return (
    <Panel
      isHeldOpen={isHeldOpen}
      onExpand={() => setSource({ intent: target.intent })}
      label={
        <span>
          Move check ({texts.length}) items to: <TargetName target={target} />
        </span>
      }
    >
      <Box sx={{ paddingInline: 2, paddingBottom: 1 }}>
        <Box sx={{ display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }}>
          <RadioRow
            label="Tense"
            options={TENSES}
            value={target.tense}
            onChange={(tense) => onTarget({ ...target, tense })}
          />
          <Button
            size="small"
            variant="outlined"
            color="secondary"
            disabled={deeds.busy}
            onClick={oncePerTap(() => deeds.retrain(texts))}
          >
            Retrain
          </Button>
          {ticked.length > 0 && (
            <Button size="small" color="error" onClick={oncePerTap(() => deeds.give(ticked, target))}>
              Move
            </Button>
          )}
          <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, marginLeft: { md: 'auto' } }}>
            <Typography sx={{ flex: 'none' }}>Search by Key:</Typography>
            <TextField
              size="small"
              label="text"
              placeholder="e.g. resilient"
              value={key}
              onChange={(event) => setKey(event.target.value)}
            />
            {key.length > 2 && (
              <Button size="small" onClick={() => setSource({ sentiment: target.sentiment, key })}>
                Filter
              </Button>
            )}
          </Box>
        </Box>
        {deeds.statusLine}
      </Box>
      <TrainingTable
        name="Texts to move"
        texts={{ ...found, data: texts }}
        listing={source}
        columns={columns}
        maxHeight="50dvh"
        isMarked={({ updatedAt }) => updatedAt !== undefined}
      />
    </Panel>
  );
}
