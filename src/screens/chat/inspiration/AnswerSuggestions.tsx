/*
 * Lists suggested answers and hands the tapped one to `onChoose`, worded as it is shown.
 * `suggestedAnswers` draws them from the tips once per mounting, and `withCommitment` words them
 * anew on each render.
 */
import SendIcon from '@mui/icons-material/SendRounded';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemButton from '@mui/material/ListItemButton';
import type { Theme } from '@mui/material/styles';
import { useState } from 'react';
import type { ContentRecord } from '@/core/data/records/content';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { type CommitType, type Occasion, suggestedAnswers, withCommitment } from './suggestedAnswers';

interface Props extends Occasion {
  /** Drawn from once, so that no row changes under the finger. */
  tips: ContentRecord[];
  /**
   * May change while the list is mounted: the same answers are then worded differently.
   */
  commitType: CommitType;
  onChoose(text: string): void;
}

/**
 * Hover colours are limited to devices that can hover, since a touch screen may leave a tapped row
 * looking hovered.
 */
const row = ({ borderRadius }: Theme) => ({
  justifyContent: 'space-between',
  gap: 1.5,
  paddingInline: 1,
  borderRadius: `${borderRadius}px`,
  fontSize: 15,
  '@media (hover: hover)': { '&:hover': { backgroundColor: 'themeGold', color: 'black' } },
});

export function AnswerSuggestions({ tips, commitType, onChoose, ...occasion }: Props) {
  // The initializer runs only at mounting, so later tips or another occasion have no effect. A
  // caller with new tips has to change the `key`, as `Commitments` does.
  const [answers] = useState(() => suggestedAnswers(tips, occasion));
  return (
    <List aria-label="Suggested answers" disablePadding sx={{ width: '100%' }}>
      {answers
        .map((answer) => withCommitment(answer, commitType))
        .map((text) => (
          <ListItem key={text} disablePadding>
            <ListItemButton onClick={oncePerTap(() => onChoose(text))} sx={row}>
              {text}
              <SendIcon fontSize="small" sx={{ color: 'errorText' }} />
            </ListItemButton>
          </ListItem>
        ))}
    </List>
  );
}
