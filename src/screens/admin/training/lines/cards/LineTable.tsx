/*
 * Lists lines in a compact table, where a click on a row hands that line's reference to onEdit.
 * The edit button has no handler of its own and works because its click bubbles up to the row.
 * Text of a line that is not active is muted, and the line that equals the searched text gets a
 * tinted background.
 */
import EditIcon from '@mui/icons-material/EditOutlined';
import IconButton from '@mui/material/IconButton';
import { alpha, useTheme } from '@mui/material/styles';
import Table from '@mui/material/Table';
import TableBody from '@mui/material/TableBody';
import TableCell from '@mui/material/TableCell';
import TableContainer from '@mui/material/TableContainer';
import TableHead from '@mui/material/TableHead';
import TableRow from '@mui/material/TableRow';
import { ChatLevelChips } from '../chips/ChatLevelChips';
import { LifeStageChips } from '../chips/LifeStageChips';
import { type Line, type LineRef, lineText } from '../Line';
import { scoreText } from '../score';
import { NEGATIVE_MARK, POSITIVE_MARK } from './LineMarks';

/**
 * Headings and cells are matched by position alone, so a column added, moved or dropped here needs
 * the same change in the row below. The heading is also the React key and must be unique.
 */
const COLUMNS = ['Active', 'Rating', 'Item', 'Mood', 'Profile', 'Day', 'Edit'];

interface Props {
  label: string;
  /**
   * Drawn in the given order. Their paths must differ, as they are the row keys.
   */
  lines: Line[];
  /** The line that says just this is highlighted. */
  searched: string;
  onEdit(ref: LineRef): void;
}

/**
 * The mood cell leaves out a mark only when the line has the opposite sentiment: 'positive' shows
 * one mark, 'negative' the other, and anything else both with a slash between. For the highlight
 * just the line's text is trimmed, so the searched text has to arrive without spaces at its ends.
 */
export function LineTable({ label, lines, searched, onEdit }: Props) {
  // alpha calculates with a real colour value, so the palette entry is read from the theme instead
  // of being named by its role as in the sx props.
  const highlight = alpha(useTheme().palette.themeAlertOrange, 0.3);
  return (
    <TableContainer sx={{ backgroundColor: 'backPaper', borderRadius: 1 }}>
      <Table
        size="small"
        aria-label={label}
        sx={{ '& td, & th': { paddingInline: 1, whiteSpace: 'nowrap' } }}
      >
        <TableHead>
          <TableRow>
            {COLUMNS.map((column) => (
              <TableCell key={column}>{column}</TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          {lines.map((line) => (
            <TableRow
              key={line.ref.path}
              hover
              onClick={() => onEdit(line.ref)}
              sx={{
                cursor: 'pointer',
                backgroundColor: lineText(line).trim() === searched ? highlight : undefined,
              }}
            >
              <TableCell>{line.status}</TableCell>
              <TableCell>{scoreText(line)}</TableCell>
              <TableCell
                style={{ whiteSpace: 'normal', width: '100%', minWidth: 200 }}
                sx={{ color: line.status === 'active' ? 'paperText' : 'mutedText' }}
              >
                {lineText(line)}
              </TableCell>
              <TableCell>
                {line.sentiment !== 'negative' && POSITIVE_MARK}
                {line.sentiment !== 'negative' && line.sentiment !== 'positive' && ' / '}
                {line.sentiment !== 'positive' && NEGATIVE_MARK}
              </TableCell>
              <TableCell>
                <LifeStageChips list={line.requirements} />
              </TableCell>
              <TableCell>
                <ChatLevelChips list={line.session} />
              </TableCell>
              <TableCell>
                {/* Its click reaches the row. */}
                <IconButton size="small" title="Edit/Change" aria-label="Edit/Change">
                  <EditIcon fontSize="small" />
                </IconButton>
              </TableCell>
            </TableRow>
          ))}
        </TableBody>
      </Table>
    </TableContainer>
  );
}
