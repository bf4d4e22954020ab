import BlockedIcon from '@mui/icons-material/Block';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import { type Dispatch, type ReactNode, type SetStateAction, useMemo, useState } from 'react';
import { useStore } from 'zustand';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isFilled } from '@/core/data/storedText';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { useDeed } from '@/screens/admin/frames/record/useDeed';
import { giveToIntent, type IntentTarget } from '../assigning/giveToIntent';
import { CheckStatus } from '../checks/CheckStatus';
import type { ResultStore } from '../checks/resultStore';
import type { CheckState } from '../checks/useListCheck';
import { PromptSupportPanel } from '../generation/PromptSupportPanel';
import { TextButton } from '../TextButton';
import { toggled } from '../toggled';
import { ExampleField } from './ExampleField';
import type { ExampleList, Move } from './ExampleList';
import { ExampleRow, type RowActions } from './ExampleRow';
import { LongList } from './LongList';
import { listByWords } from './listByWords';
import { NO_EDITS, rowsOf, withAdded, without, withText } from './listEdits';
import { saveEdits } from './listWrites';
import { MovePanel } from './MovePanel';
import { useGeneration } from './useGeneration';

const AddExampleDialog = lazyDialog(() => import('../assigning/AddExampleDialog'), 'AddExampleDialog');

interface Props {
  list: ExampleList & { entries: string[]; results: ResultStore };
  mayWrite: boolean;
  check: CheckState;
  move: Move;
  setMove: Dispatch<SetStateAction<Move>>;
  onClose(): void;
}

/** The open list: as it is stored now, with the person's edits laid over it. */
export function ExamplesDialog({ list, mayWrite, check, move, setMove, onClose }: Props): ReactNode {
  const gateway = useGateway();
  const { field, record, intent, results } = list;
  const { target } = move;
  const [edits, setEdits] = useState(NO_EDITS);
  const [added, setAdded] = useState('');
  const details = useOpened<string>();
  const deed = useDeed();
  const generation = useGeneration(list);

  // Otherwise a reply of the parser redraws its own row alone.
  const featured = useStore(results, (known) => (target && move.isFeaturedOnly ? known : undefined));
  const allRows = rowsOf(list.entries, edits);
  const rows = allRows.filter(
    ({ stored }) => !featured || !stored || featured.get(stored)?.intent === target?.intent,
  );
  const selection = new Set(move.selection);
  const selected = rows.filter(({ key }) => selection.has(key));
  const stored = record && { ref: record, field };
  const origin = { list: list.keepsMoved ? undefined : stored };
  const allEdits = added.trim() ? withAdded(edits, [added]) : edits;

  const showDetails = details.show;
  const actions = useMemo<RowActions>(
    () => ({
      type: (row, text, pieces = []) => setEdits((before) => withAdded(withText(before, row, text), pieces)),
      tick: ({ key }, isTicked) =>
        setMove((before) => ({ ...before, selection: toggled(before.selection, key, isTicked) })),
      aim: ({ key }, { sentiment, intent }) =>
        setMove({ target: { sentiment, intent, tense: 'default' }, selection: [key], isFeaturedOnly: true }),
      showDetails,
    }),
    [setMove, showDetails],
  );

  const aimAt = (next: IntentTarget) => mayWrite && setMove({ ...move, target: next, selection: [] });

  function addRows(texts: string[]) {
    setEdits(withAdded(edits, texts));
    setAdded('');
  }

  const moveSelected = (to: IntentTarget) =>
    deed.run(async () => {
      const gifts = selected.map(({ text, stored }) => ({
        text,
        replaces: stored,
        list: listByWords(text, to.tense),
      }));
      const line = await giveToIntent(gateway, to, gifts, { origin });
      setMove((before) => ({ ...before, selection: before.selection.filter((key) => !selection.has(key)) }));
      if (origin.list)
        setEdits((before) =>
          without(
            before,
            selected.filter(({ text }) => text.trim()),
          ),
        );
      return line;
    });

  async function save() {
    if (!stored || allEdits.size === 0) return onClose();
    const isSaved = await deed.run(async () => {
      const saved = await saveEdits(gateway, stored, allEdits, list.isSorted ?? false);
      list.onSaved?.(saved);
      return '';
    });
    if (isSaved) onClose();
  }

  return (
    <SmallDialog
      open
      maxWidth="md"
      onClose={onClose}
      title={
        isFilled(intent?.sentiment) ? (
          <TextButton
            tone="inherit"
            disabled={!mayWrite}
            onClick={() => aimAt({ ...intent, tense: 'default' })}
          >
            Change Intent - {intent.sentiment} - {intent.intent}
          </TextButton>
        ) : (
          ' Intent'
        )
      }
      status={
        <>
          {mayWrite && (
            <Box sx={{ display: 'flex', alignItems: 'center', gap: 1, paddingTop: 1.5 }}>
              <ExampleField
                label="add new"
                value={added}
                onChange={setAdded}
                onPieces={addRows}
                onEnter={() => added.trim() && addRows([added])}
              />
              {list.canGenerate && <GenerateButton {...generation} />}
            </Box>
          )}
          {deed.statusLine}
          {generation.statusLine}
        </>
      }
      actions={
        <>
          {target && selected.length > 0 && (
            <Button
              color="error"
              onClick={oncePerTap(() => moveSelected(target))}
              sx={{ marginRight: 'auto' }}
            >
              Move
            </Button>
          )}
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          {mayWrite && (
            <Button
              variant="contained"
              disabled={!stored || (deed.hasMessage && allEdits.size === 0)}
              onClick={oncePerTap(save)}
            >
              Save
            </Button>
          )}
        </>
      }
    >
      <Stack sx={{ gap: 1.5 }}>
        <Box>
          <Typography>
            Array for: <b>{field}</b> (Erase, modify, move or add) {allRows.length}
          </Typography>
          <Box sx={{ minHeight: 20 }}>
            <CheckStatus state={check} />
          </Box>
        </Box>
        {mayWrite && isFilled(list.prompt) && <PromptSupportPanel prompt={list.prompt} />}
        {target && (
          <MovePanel move={move} target={target} rows={rows} onChange={setMove}>
            <Button
              size="small"
              variant="outlined"
              disabled={generation.busy || generation.isBlocked}
              onClick={generation.responses}
            >
              Generate responses
            </Button>
          </MovePanel>
        )}
        <LongList
          rows={rows}
          emptyText={
            featured ? 'The parser gives this intent to none of the sentences.' : 'No sentences yet.'
          }
        >
          {(row) => (
            <ExampleRow
              rowKey={row.key}
              stored={row.stored}
              text={row.text}
              position={allRows.indexOf(row)}
              results={results}
              listIntent={intent?.intent}
              targetIntent={target?.intent}
              isTicked={selection.has(row.key)}
              mayWrite={mayWrite}
              actions={actions}
            />
          )}
        </LongList>
      </Stack>
      {details.subject !== undefined && (
        <AddExampleDialog
          {...details.dialog}
          source={details.subject}
          label={results.getState().get(details.subject) ?? intent}
          listedUnder={intent}
          classFilter={list.classFilter}
          origin={origin}
          onChoose={aimAt}
        />
      )}
    </SmallDialog>
  );
}

function GenerateButton({ isBlocked, busy, sentences }: ReturnType<typeof useGeneration>) {
  if (isBlocked)
    return <BlockedIcon color="error" titleAccess="Sentences are generated from 1 to 59 stored entries" />;
  return (
    <Button
      size="small"
      variant="outlined"
      color="secondary"
      loading={busy}
      onClick={sentences}
      sx={{ flex: 'none' }}
    >
      Generate
    </Button>
  );
}
