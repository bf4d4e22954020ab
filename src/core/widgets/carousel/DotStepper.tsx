/*
 * Shows the place in a row of steps, as dots or, for many steps, as text, with buttons to move. It
 * keeps no index of its own: a press hands the new one to handlerSteps, and the mark moves once
 * the parent passes it back as activeStep.
 */
import KeyboardArrowLeftIcon from '@mui/icons-material/KeyboardArrowLeft';
import KeyboardArrowRightIcon from '@mui/icons-material/KeyboardArrowRight';
import IconButton from '@mui/material/IconButton';
import MobileStepper from '@mui/material/MobileStepper';
import { useIsMobile } from '@/core/platform/screen/isMobile';

const MOST_DOTS = 20;

interface Props {
  steps: number;
  activeStep?: number;
  /** Gets the new index. Both directions go round. */
  handlerSteps: (index: number) => void;
  showBackButton?: boolean;
  /** With fewer steps nothing is drawn. */
  fewestSteps?: number;
}

/**
 * With the button static, its ::after stretches over the stepper, the nearest positioned ancestor,
 * so a press anywhere there means Next.
 */
const coversStepper = { position: 'static', '&::after': { content: '""', position: 'absolute', inset: 0 } };
const unseen = {
  position: 'absolute',
  inset: 0,
  borderRadius: 5,
  '&:hover': { backgroundColor: 'transparent' },
};

export function DotStepper({ steps, activeStep = 0, handlerSteps, showBackButton, fewestSteps = 3 }: Props) {
  const isMobile = useIsMobile();
  if (steps < fewestSteps) return null;

  // An index past the end falls back to the first step.
  const shown = activeStep < steps ? activeStep : 0;
  // Adding steps keeps the remainder from going negative: of 4 steps, back from 0 gives (0 - 1 +
  // 4) % 4 = 3.
  const move = (by: number) => () => handlerSteps((shown + by + steps) % steps);
  const hasBackButton = showBackButton && !isMobile;

  return (
    <MobileStepper
      variant={steps > MOST_DOTS ? 'text' : 'dots'}
      position="static"
      steps={steps}
      activeStep={shown}
      sx={{
        position: 'relative',
        justifyContent: 'center',
        gap: 1,
        minHeight: 36,
        padding: 0,
        background: 'none',
        color: 'inherit',
      }}
      backButton={
        hasBackButton && (
          <IconButton aria-label="Previous" size="small" onClick={move(-1)}>
            <KeyboardArrowLeftIcon />
          </IconButton>
        )
      }
      nextButton={
        <IconButton
          aria-label="Next"
          size="small"
          onClick={move(1)}
          disableRipple={!hasBackButton}
          sx={isMobile ? unseen : hasBackButton ? undefined : coversStepper}
        >
          {!isMobile && <KeyboardArrowRightIcon />}
        </IconButton>
      }
    />
  );
}
