import BackIcon from '@mui/icons-material/KeyboardArrowLeft';
import NextIcon from '@mui/icons-material/KeyboardArrowRight';
import Button from '@mui/material/Button';
import MobileStepper from '@mui/material/MobileStepper';

export interface Forward {
  label: 'Next' | 'Skip';
  /** Without it the button is disabled. */
  onClick?: () => void;
  strong?: boolean;
}

interface Props {
  steps: number;
  step: number;
  /** Without it the button is disabled. */
  onBack?: () => void;
  /** Leaves a blank where a disabled "Back" would be. */
  hideIdleBack?: boolean;
  /** Without it there is a blank. */
  forward?: Forward;
}

// A blank keeps its width, so that the dots stay in the middle.
const place = (isBlank?: boolean) => ({
  width: 92,
  paddingInline: 1,
  visibility: isBlank ? 'hidden' : 'visible',
});

/** "Back", a dot for each page, and the way forward. */
export function StepperBar({ steps, step, onBack, hideIdleBack, forward }: Props) {
  return (
    <MobileStepper
      position="static"
      steps={steps}
      activeStep={step}
      slotProps={{ dots: { role: 'img', 'aria-label': `Page ${step + 1} of ${steps}` } }}
      sx={{ padding: 0, background: 'none', boxShadow: 'none', border: 0, color: 'inherit' }}
      backButton={
        <Button
          variant="outlined"
          startIcon={<BackIcon />}
          disabled={!onBack}
          onClick={onBack}
          sx={place(hideIdleBack && !onBack)}
        >
          Back
        </Button>
      }
      nextButton={
        <Button
          variant={forward?.strong ? 'contained' : 'outlined'}
          endIcon={<NextIcon />}
          disabled={!forward?.onClick}
          onClick={forward?.onClick}
          sx={place(!forward)}
        >
          {forward?.label}
        </Button>
      }
    />
  );
}
