/*
 * Shows one list of sentences to read, edit, extend and move. Edits and saving live in
 * useOpenList, while the move and the check belong to the host and outlast the dialog. Choosing an
 * intent, in the title, in a row's result or in the details, sets the move target; that brings up
 * the MovePanel and the tick boxes, and ticked rows in turn bring up the Move button.
 */
import BlockedIcon from '@mui/icons-material/Block';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Stack from '@mui/material/Stack';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { countsAsFilled } from '@/core/data/storedText';
import { CancelButton } from '@/core/widgets/dialogs/CancelButton';
import { lazyDialog } from '@/core/widgets/dialogs/lazyDialog';
import { SmallDialog } from '@/core/widgets/dialogs/SmallDialog';
import { useOpened } from '@/core/widgets/dialogs/useOpened';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import type { IntentTarget } from '../assigning/giveToIntent';
import { CheckStatus } from '../checks/CheckStatus';
import type { CheckState } from '../checks/useListCheck';
import { PromptSupportPanel } from '../generation/PromptSupportPanel';
import { TextButton } from '../TextButton';
import { ExampleField } from './ExampleField';
import { ExampleRow } from './ExampleRow';
import { LongList } from './LongList';
import { MovePanel } from './MovePanel';
import { useGeneration } from './useGeneration';
import { type OpenList, useOpenList } from './useOpenList';

/**
 * The import runs on demand, so the details' code is not loaded along with the list.
 */
const AddExampleDialog = lazyDialog(() => import('../assigning/AddExampleDialog'), 'AddExampleDialog');

interface Props extends OpenList {
  /**
   * Without it the field for new sentences, the generating, the prompt panel and Save are not
   * drawn, rows are plain text, and aimAt does nothing.
   */
  mayWrite: boolean;
  check: CheckState;
}

/**
 * The host mounts this only while it is open, so "open" is fixed below, and a closed dialog loses
 * whatever its own hooks held.
 */
export function ExamplesDialog({ mayWrite, check, ...host }: Props): ReactNode {
  const { list, move, setMove, onClose } = host;
  // Rows subscribe to this store themselves. The details read it once per render through getState,
  // and take the list's intent as label when the sentence has no result yet.
  const { field, intent, results } = list;
  // Undefined while no move is in the making.
  const { target } = move;
  // The subject is the sentence whose details are open. While it is undefined the second dialog is
  // not drawn at all.
  const details = useOpened<string>();
  // One state serves both the Generate button and "Generate responses", so either one is held back
  // while the other is at work.
  const generation = useGeneration(list);
  // details.show is handed in because the row actions that come back include showDetails.
  const openList = useOpenList(host, details.show);
  // allRows is the whole list and rows the part on view, which "Featured only" can narrow. A
  // position is looked up in allRows by identity, so rows must hold the very same objects; it
  // counts from 0 and does not shift when the view is narrowed.
  const { allRows, rows, added, addRows } = openList;

  // A new target clears the ticks, so that sentences chosen for one intent are not moved to
  // another. The "Featured only" switch stays as it is.
  const aimAt = (next: IntentTarget) => mayWrite && setMove({ ...move, target: next, selection: [] });

  // While a save runs, the field for new sentences is inert, so nothing can be added that the save
  // would miss. holdsWork is a function, which lets the dialog ask for unsaved edits at the moment
  // of closing.
  return (
    <SmallDialog
      open
      maxWidth="md"
      busy={openList.isSaving}
      holdsWork={() => openList.hasEdits}
      onClose={onClose}
      title={
        countsAsFilled(intent?.sentiment) ? (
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
            <Box
              inert={openList.isSaving}
              sx={{ display: 'flex', alignItems: 'center', gap: 1, paddingTop: 1.5 }}
            >
              <ExampleField
                label="add new"
                value={added}
                onChange={openList.setAdded}
                onPieces={addRows}
                onEnter={() => added.trim() && addRows([added])}
              />
              {list.canGenerate && <GenerateButton {...generation} />}
            </Box>
          )}
          {openList.statusLine}
          {generation.statusLine}
        </>
      }
      actions={
        <>
          {target && openList.hasSelected && (
            <Button
              color="error"
              onClick={oncePerTap(() => openList.moveSelected(target))}
              sx={{ marginRight: 'auto' }}
            >
              Move
            </Button>
          )}
          <CancelButton busy={openList.isSaving} onClick={onClose} />
          {mayWrite && (
            <Button variant="contained" disabled={!openList.canSave} onClick={oncePerTap(openList.save)}>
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
        {mayWrite && countsAsFilled(list.prompt) && <PromptSupportPanel prompt={list.prompt} />}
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
            openList.isFeaturedOnly
              ? 'The parser gives this intent to none of the sentences.'
              : 'No sentences yet.'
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
              isTicked={openList.selection.has(row.key)}
              mayWrite={mayWrite}
              actions={openList.rowActions}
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
          origin={openList.origin}
          onChoose={aimAt}
        />
      )}
    </SmallDialog>
  );
}

/**
 * Takes the whole state of useGeneration by spread, so its prop names must match what that hook
 * returns.
 */
function GenerateButton({ isBlocked, busy, sentences }: ReturnType<typeof useGeneration>) {
  // This goes before the button, so a blocked list shows the reason as the icon's title instead of
  // a button without effect.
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
