/*
 * Draws an agreement scale as a row of five icon buttons and hands the index of the tapped one to
 * the caller. Icons and colours come from a fixed list, captions from the options passed in, and
 * the two are matched by position alone. The component keeps no state: which button is pressed,
 * and which ones fade, follows from the chosen index.
 */
import NeutralIcon from '@mui/icons-material/DoNotDisturbOnRounded';
import DisagreeIcon from '@mui/icons-material/ThumbDownOutlined';
import StronglyDisagreeIcon from '@mui/icons-material/ThumbDownRounded';
import AgreeIcon from '@mui/icons-material/ThumbUpOutlined';
import StronglyAgreeIcon from '@mui/icons-material/ThumbUpRounded';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import Typography from '@mui/material/Typography';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import type { ChoiceProps } from './SingleChoice';

/**
 * The position of a step is the answer that onChoose receives, so the order must stay from strong
 * disagreement (0) to strong agreement (4). The colours also serve as React keys and must differ
 * from each other.
 */
const STEPS = [
  { Icon: StronglyDisagreeIcon, color: 'themeAlertRed' },
  { Icon: DisagreeIcon, color: 'themeAlertOrange' },
  { Icon: NeutralIcon, color: 'themeGrey' },
  { Icon: AgreeIcon, color: 'themeBlue' },
  { Icon: StronglyAgreeIcon, color: 'themeAlertGreen' },
];

export function LikertScale({ options, chosen, onChoose }: ChoiceProps) {
  return (
    <Box sx={{ display: 'grid', gridTemplateColumns: 'repeat(5, minmax(0, 1fr))' }}>
      {STEPS.map(({ Icon, color }, index) => (
        <ButtonBase
          key={color}
          aria-pressed={chosen === index}
          onClick={oncePerTap(() => onChoose(index))}
          sx={column}
        >
          <Icon sx={{ color: chosen === undefined || chosen === index ? color : 'hairline' }} />
          <Typography component="span" variant="body2" sx={{ fontSize: { xs: 13, sm: 15 } }}>
            {options[index]?.text}
          </Typography>
        </ButtonBase>
      ))}
    </Box>
  );
}

/**
 * Shared by the pressed and the hovered state. Hover is limited to devices that have it, because
 * touch browsers may keep a tapped button hovered.
 */
const raised = { '& svg': { scale: '1.5' }, '& span': { fontWeight: 700 } };

const column = {
  flexDirection: 'column',
  justifyContent: 'flex-start',
  gap: 1.75,
  paddingBlock: 2,
  borderRadius: 2,
  '& svg': { fontSize: 40, transition: 'scale 0.15s, color 0.15s' },
  '&[aria-pressed=true]': raised,
  '@media (hover: hover)': { '&:hover': raised },
};
