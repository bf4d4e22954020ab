/*
 * Draws one line as a card: a coloured strip that fades out along the top, a row with the score
 * and marks, the text, the audience and a foot of buttons. The caller picks the marker and
 * supplies the buttons and an optional further mark, so the card itself decides nothing about the
 * line's state. The two icon groups are memoised on the line object, while the rest is drawn anew
 * on each render.
 */
import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { memo, type ReactNode } from 'react';
import { LifeStageChips } from '../chips/LifeStageChips';
import { WeekdayDots } from '../chips/WeekdayDots';
import type { LineFields } from '../Line';
import { scoreText } from '../score';
import { ButtonsMark, LineMarks } from './LineMarks';
import type { Marker } from './markers';

export const CARD_SIZE = 200;

interface Props {
  line: LineFields;
  marker: Marker;
  /** Follows the marks that every card has. */
  extraMark?: ReactNode;
  /** The buttons at the foot. */
  children: ReactNode;
}

const card = {
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  minHeight: CARD_SIZE,
  backgroundColor: 'backPaper',
  color: 'paperText',
};
const row = { display: 'flex', flexWrap: 'wrap', alignItems: 'center', gap: 0.25, paddingInline: 1 };

// Most of a card is icons. A line keeps its identity until it changes, so they are drawn once.
const Marks = memo(LineMarks);
/**
 * The memo compares by reference, so a line altered in place would leave the old dots and chips
 * standing. A change has to arrive as a new object.
 */
const Audience = memo(({ line }: { line: LineFields }) => (
  <Box sx={{ ...row, gap: 0.5, paddingBottom: 1 }}>
    <WeekdayDots list={line.day} />
    <LifeStageChips list={line.requirements} />
  </Box>
));

export function LineCard({ line, marker, extraMark, children }: Props) {
  // Only a missing text gets the placeholder, as ?? lets an empty string through. The same words
  // name the article for screen readers.
  const text = line.template?.text ?? 'ADD QUESTION';
  const score = scoreText(line);
  return (
    <Card component="article" aria-label={text} sx={card}>
      <Box
        role="img"
        title={marker.name}
        aria-label={marker.name}
        sx={{
          flex: 'none',
          height: 20,
          backgroundColor: marker.color,
          maskImage: 'linear-gradient(black 40%, transparent)',
        }}
      />
      <Box sx={row}>
        {score && (
          <Typography
            variant="caption"
            title="Positive votes vs total votes"
            sx={{ fontWeight: 700, marginRight: 0.5 }}
          >
            {score}
          </Typography>
        )}
        <Marks line={line} />
        {extraMark}
      </Box>
      <Typography variant="body2" sx={{ flex: 1, padding: 1 }}>
        {text} <ButtonsMark line={line} />
      </Typography>
      <Audience line={line} />
      <Box
        sx={{
          ...row,
          justifyContent: 'space-between',
          paddingBlock: 0.75,
          borderTop: 1,
          borderColor: 'hairline',
        }}
      >
        {children}
      </Box>
    </Card>
  );
}
