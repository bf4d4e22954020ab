/*
 * Draws one sentence with the parser's result beneath it, and turns typing, ticks and presses into
 * calls of the shared actions. It holds no state of its own: text and tick come down as props,
 * while the result is read from the store. With a move target the first column is a tick box,
 * without one it is the position.
 */
import DetailsIcon from '@mui/icons-material/ManageSearch';
import Box from '@mui/material/Box';
import Checkbox from '@mui/material/Checkbox';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';
import { memo } from 'react';
import { useStore } from 'zustand';
import type { NluExampleResult } from '@/core/data/records/training';
import type { ResultStore } from '../checks/resultStore';
import { TextButton } from '../TextButton';
import { ExampleField } from './ExampleField';
import type { Row } from './listEdits';

/** One object for all rows, which stays the same while the person types. */
export interface RowActions {
  /**
   * A pasted "a#b#c" arrives as the text "a" with the further pieces "b" and "c"; plain typing
   * brings no pieces.
   */
  type(row: Row, text: string, furtherPieces?: string[]): void;
  tick(row: Row, isTicked: boolean): void;
  /** Makes the intent that the parser gave a row the move target. */
  aim(row: Row, result: NluExampleResult): void;
  /**
   * Gets the stored wording where there is one, since results are kept under it, and the typed
   * text for an added row.
   */
  showDetails(text: string): void;
}

/**
 * The fields of the row are passed one by one because rowsOf builds new objects for unedited rows,
 * and memo compares props by identity. React keeps "key" to itself, hence rowKey.
 */
interface Props extends Omit<Row, 'key'> {
  rowKey: string;
  position: number;
  results: ResultStore;
  listIntent: string | undefined;
  targetIntent: string | undefined;
  isTicked: boolean;
  mayWrite: boolean;
  actions: RowActions;
}

export const ExampleRow = memo(function ExampleRow(props: Props) {
  const { rowKey, stored, text, position, listIntent, targetIntent, mayWrite, actions } = props;
  const row = { key: rowKey, stored, text };
  // The row subscribes to its own result alone, so a reply for one sentence does not redraw the
  // others. An edited row keeps the result of its stored wording, and an added row has none.
  const result = useStore(props.results, (results) => (stored ? results.get(stored) : undefined));
  // Without a result and a list intent this is true as well, so it is read only where a result
  // exists.
  const isOwn = result?.intent === listIntent;

  return (
    <Box
      sx={{
        display: 'grid',
        gridTemplateColumns: '32px 1fr 36px',
        alignItems: 'center',
        columnGap: 0.5,
        paddingTop: 0.5,
      }}
    >
      {targetIntent ? (
        <Checkbox
          size="small"
          checked={props.isTicked}
          onChange={(_, isTicked) => actions.tick(row, isTicked)}
          slotProps={{ input: { 'aria-label': `Select ${text}` } }}
          sx={{ padding: 0.75 }}
        />
      ) : (
        <Typography variant="body2" color="textSecondary" sx={{ textAlign: 'center' }}>
          {position}
        </Typography>
      )}
      {mayWrite ? (
        <ExampleField
          value={text}
          onChange={(typed) => actions.type(row, typed)}
          onPieces={([first = '', ...further]) => actions.type(row, first, further)}
          slotProps={{ htmlInput: { 'aria-label': `Sentence ${position}` } }}
        />
      ) : (
        <Typography>{text}</Typography>
      )}
      <IconButton
        size="small"
        aria-label={`Details of ${stored ?? text}`}
        onClick={() => actions.showDetails(stored ?? text)}
      >
        <DetailsIcon />
      </IconButton>
      {/* It keeps its place while empty, so that no row jumps when a reply comes. */}
      <Box
        sx={{
          gridColumn: 2,
          display: 'flex',
          alignItems: 'center',
          justifyContent: 'space-between',
          gap: 1,
          minHeight: 24,
          fontSize: 13,
        }}
      >
        {result && (
          <>
            <TextButton
              tone={result.intent === targetIntent ? 'successText' : isOwn ? 'accentText' : 'errorText'}
              disabled={!mayWrite}
              onClick={() => actions.aim(row, result)}
            >
              {result.sentiment}/{result.intent}
            </TextButton>
            <Box component="b" sx={{ color: isOwn ? 'successText' : 'errorText' }}>
              {(100 * result.accuracy).toFixed(2)}%
            </Box>
          </>
        )}
      </Box>
    </Box>
  );
});
