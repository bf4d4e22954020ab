import Box from '@mui/material/Box';
import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { Dial } from './Dial';

interface Props {
  question: string;
  text: string | undefined;
  /** The rating that stands, 0 to 100. */
  value: number | undefined;
  labels?: typeof USUAL_LABELS;
  onRate(value: number): void;
}

const USUAL_LABELS = { min: 'Needs work', max: 'Doing great', measure: 'Satisfaction' };
const LONGEST_TEXT = 79;

/** A question, and the dial that answers it. */
export function SatisfactionSlider({ question, text, value, labels = USUAL_LABELS, onRate }: Props) {
  const [waitsForEnter, setWaitsForEnter] = useState(false);

  return (
    <Card sx={{ display: 'grid', justifyItems: 'center', gap: 0.5, padding: 2, textAlign: 'center' }}>
      <Typography sx={{ fontWeight: 700 }}>{question}</Typography>
      {text && <Typography>{shorten(text, LONGEST_TEXT, LONGEST_TEXT)}</Typography>}
      <Dial label={question} value={value} onRate={onRate} onWait={setWaitsForEnter} />
      <Box sx={{ display: 'flex', justifyContent: 'space-between', width: 230, marginTop: -1.5 }}>
        {[labels.min, labels.max].map((label) => (
          <Typography key={label} variant="body2" color="error">
            {label}
          </Typography>
        ))}
      </Box>
      <Typography role="status" color="textSecondary">
        {waitsForEnter ? 'Press Enter to answer.' : labels.measure}
      </Typography>
    </Card>
  );
}
