import CheckIcon from '@mui/icons-material/Check';
import BackIcon from '@mui/icons-material/ChevronLeft';
import NextIcon from '@mui/icons-material/ChevronRight';
import SendIcon from '@mui/icons-material/Send';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import IconButton from '@mui/material/IconButton';
import List from '@mui/material/List';
import ListItem from '@mui/material/ListItem';
import ListItemButton from '@mui/material/ListItemButton';
import ListItemText from '@mui/material/ListItemText';
import MobileStepper from '@mui/material/MobileStepper';
import { useState } from 'react';
import { shorten } from '@/core/widgets/text/shorten';
import { type ContentItem, ideasOf } from '../ContentItem';
import { Slides } from '../cards/Slides';
import { Section } from './Section';

const LIGHTS_UP = {
  '@media (hover: hover)': { '&:hover': { backgroundColor: 'themeGold', color: 'black' } },
};
const ARROW = { '&:dir(rtl)': { transform: 'scaleX(-1)' } };

/** An item's ideas one at a time, as an appetiser for its text. */
export function IdeaSlides({
  item,
  onTap,
  lightsUp,
}: {
  item: ContentItem;
  onTap(idea: string): void;
  lightsUp: boolean;
}) {
  const ideas = ideasOf(item);
  const [step, setStep] = useState(0);
  if (ideas.length === 0) return null;
  return (
    <Box>
      <Slides index={step} onIndexChange={setStep}>
        {ideas.map((idea) => (
          <ButtonBase key={idea} onClick={() => onTap(idea)} sx={[SLIDE, lightsUp && LIGHTS_UP]}>
            {shorten(idea, 150, 149)}
          </ButtonBase>
        ))}
      </Slides>
      <MobileStepper
        variant="text"
        position="static"
        steps={ideas.length}
        activeStep={step}
        sx={{ justifyContent: 'center', gap: 1, padding: 0, background: 'none', color: 'mutedText' }}
        backButton={
          <IconButton
            aria-label="Previous idea"
            disabled={step === 0}
            onClick={() => setStep(step - 1)}
            sx={ARROW}
          >
            <BackIcon />
          </IconButton>
        }
        nextButton={
          <IconButton
            aria-label="Next idea"
            disabled={step >= ideas.length - 1}
            onClick={() => setStep(step + 1)}
            sx={ARROW}
          >
            <NextIcon />
          </IconButton>
        }
      />
    </Box>
  );
}

const SLIDE = {
  width: '100%',
  height: '100%',
  padding: 1.5,
  borderRadius: '12px',
  typography: 'h4',
  color: 'accentText',
};

/** All of them, whole. Inside a chat a tap takes one into the answer. */
export function Ideas({ item, onTake }: { item: ContentItem; onTake?: (idea: string) => void }) {
  const ideas = ideasOf(item);
  if (ideas.length === 0) return null;
  return (
    <Section title="Ideas">
      <List disablePadding sx={{ fontSize: 16 }}>
        {ideas.map((idea) => (
          <ListItem key={idea} disablePadding sx={{ gap: 1.5 }}>
            {onTake ? (
              <ListItemButton
                onClick={() => onTake(idea)}
                sx={{ gap: 1.5, marginX: -1, paddingX: 1, borderRadius: '12px', ...LIGHTS_UP }}
              >
                <ListItemText primary={idea} disableTypography />
                <SendIcon titleAccess="Use in my answer" fontSize="small" sx={{ color: 'accentText' }} />
              </ListItemButton>
            ) : (
              <>
                <CheckIcon fontSize="small" sx={{ color: 'successText' }} />
                <ListItemText primary={idea} disableTypography />
              </>
            )}
          </ListItem>
        ))}
      </List>
    </Section>
  );
}
