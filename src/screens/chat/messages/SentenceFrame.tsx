import InfoIcon from '@mui/icons-material/InfoOutlined';
import TipsIcon from '@mui/icons-material/TipsAndUpdatesOutlined';
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { KeyboardEvent, ReactNode } from 'react';
import { isWorthShowing, type SentenceControls } from './sentenceTips';
import { TipsStrip } from './TipsStrip';

interface Props {
  bubble: ReactNode;
  controls: SentenceControls;
  /** Missing while the sentence offers nothing. */
  onSelect?: () => void;
  isSelected: boolean;
  /** The feed of its tips. It searches also while it is out of sight. */
  tips: ReactNode;
  feedback: ReactNode;
  explanation?: string;
  /** Its tips stand above it, so that the question stays next to the answer. */
  isLast: boolean;
}

const ICONS = { tips: TipsIcon, info: InfoIcon };

/** A sentence of the coach with its tips, thumbs and explanation. */
export function SentenceFrame({
  bubble,
  controls,
  onSelect,
  isSelected,
  tips,
  feedback,
  explanation,
  isLast,
}: Props) {
  const Icon = controls.icon && ICONS[controls.icon];
  const strip = tips && <TipsStrip hidden={!controls.tips}>{tips}</TipsStrip>;
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: 'minmax(0, 1fr)', gap: 0.75 }}>
      {isLast && strip}
      <Box
        {...(onSelect && asButton(onSelect, isSelected))}
        sx={{
          display: 'flex',
          alignItems: 'end',
          gap: 0.5,
          borderRadius: '18px',
          cursor: onSelect && 'pointer',
        }}
      >
        {bubble}
        {Icon && <Icon fontSize="small" sx={{ color: 'accentText', marginBottom: 0.5 }} />}
      </Box>
      {!isLast && strip}
      {controls.feedback && feedback}
      {controls.explanation && isWorthShowing(explanation) && (
        <Typography color="textSecondary" sx={{ display: 'flex', gap: 0.75 }}>
          <InfoIcon fontSize="small" />
          {explanation}
        </Typography>
      )}
    </Box>
  );
}

// A real button in its place would draw the bubble anew, and a screen reader would say it a second time.
const asButton = (press: () => void, isExpanded: boolean) => ({
  role: 'button',
  tabIndex: 0,
  'aria-expanded': isExpanded,
  onClick: press,
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    press();
  },
});
