import Checkbox from '@mui/material/Checkbox';
import { useMemo } from 'react';
import type { Live } from '@/core/data/live/useLive';
import { formatDateTime } from '@/core/platform/dates';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { type Column, column } from '@/screens/admin/frames/list/columns';
import { NoRows } from '@/screens/admin/frames/list/StaffPage';
import { StaffTable } from '@/screens/admin/frames/list/StaffTable';
import { TextButton } from '../TextButton';
import { type HeldRow, holdRows } from './holdRows';
import type { TrainingText } from './trainingData';

type OnText = (text: TrainingText) => unknown;

export interface TextActions {
  open: OnText;
  remove: OnText;
  add: OnText;
}

type TextColumn = Column<TrainingText & HeldRow>;

// A row that goes makes way for the next, which the second tap of a double tap would hit.
const pressable = (base: TextColumn, action: OnText, tone?: string): TextColumn => ({
  ...base,
  draw: (text) => (
    <TextButton
      tone={text.hasLeft ? 'action.disabled' : tone}
      disabled={text.hasLeft}
      onClick={oncePerTap(() => action(text))}
    >
      {String(base.value(text) ?? '')}
    </TextButton>
  ),
});

const deed = (header: string, word: string, action: OnText, tone?: string) =>
  pressable(
    column(header, 80, () => word),
    action,
    tone,
  );

const TEXT: TextColumn = column('Text', 400, ({ text }) => text);
const INTENT: TextColumn = column('Intent', 280, ({ intent }) => intent);
const DATE: TextColumn = column('Date', 160, ({ createdAt }) =>
  createdAt ? formatDateTime(createdAt) : 'n/a',
);
const ACCURACY: TextColumn = column('Acc', 70, ({ accuracy }) => accuracy?.toFixed(2) ?? '0');

export const listColumns = ({ open, remove, add }: TextActions, markFalse: OnText): TextColumn[] => [
  deed('Action', 'DEL', remove, 'errorText'),
  DATE,
  pressable(TEXT, open),
  INTENT,
  deed('False', 'False', markFalse, 'warningText'),
  deed('ADD', 'ADD', add, 'successText'),
  pressable(ACCURACY, open),
];

export const panelColumns = (
  { open, remove, add }: TextActions,
  isTicked: (text: TrainingText) => boolean,
  tick: (text: TrainingText, isTicked: boolean) => void,
): TextColumn[] => [
  deed('Action', 'DEL', remove, 'errorText'),
  {
    ...column('Check', 80, (text) => (isTicked(text) ? 'Checked' : '')),
    draw: (text) => (
      <Checkbox
        size="small"
        checked={isTicked(text)}
        disabled={text.hasLeft}
        onChange={(_, checked) => tick(text, checked)}
        slotProps={{ input: { 'aria-label': `Select ${text.text}` } }}
        sx={{ padding: 0.75 }}
      />
    ),
  },
  pressable(TEXT, open),
  INTENT,
  DATE,
  deed('ADD', 'ADD', add, 'successText'),
  pressable(ACCURACY, open),
];

interface Props {
  name: string;
  texts: Live<TrainingText[]>;
  /** Which texts were asked for. Another such choice is sorted anew. */
  listing: object | undefined;
  columns: TextColumn[];
  maxHeight: string;
  isMarked?(text: TrainingText): boolean;
}

export function TrainingTable({ texts: { data, status, retry }, listing, ...table }: Props) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another listing is the occasion.
  const order = useMemo(() => holdRows<TrainingText>(), [listing]);

  if (status === 'loading') return <LoadingProgress />;
  if (status === 'failed') return <LoadFailure what="The training data" onRetry={retry} />;
  return data.length > 0 ? (
    <StaffTable rows={data} order={order} wraps {...table} />
  ) : (
    <NoRows>No text is waiting here.</NoRows>
  );
}
