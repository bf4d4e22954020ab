/*
 * Draws a session's stages as a row of steps, each of them done, active or ahead, and explains a
 * step when it is tapped. The stages are reduced to a single number, the active position, and each
 * step's standing follows from comparing its own position with it. The standing then picks icon
 * and colour, while the stage's name picks label and explanation. A tap hands the explanation to
 * `tell`, and the `alert` that comes from the same hook has to be rendered here too.
 */
import CheckCircleIcon from '@mui/icons-material/CheckCircle';
import RadioButtonCheckedIcon from '@mui/icons-material/RadioButtonChecked';
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { type DialogueStages, STAGES } from '@/core/data/records/dialogue';
import { useAlert } from '@/core/widgets/status/useAlert';

const LABELS = {
  mindset: 'Mindset',
  awareness: 'Thoughts',
  activities: 'Actions',
  insights: 'Insights',
  end: 'Results',
};

/**
 * Keyed like the labels, with `endResults` in addition: it replaces the text of `end` once the
 * results are there.
 */
const DIALOGUE_STAGE_TEXTS = {
  mindset: 'Express how you feel right now. Just let your emotions flow.',
  awareness: 'This is the hardest part. Take a moment to reflect on the world around you.',
  activities: 'Describe the most urgent or crucial task you need to complete.',
  insights: 'Explore your personal goals, tasks and skills.',
  end: 'You will receive your rewards once you have concluded the conversation.',
  endResults: 'Below are some suggestions and ideas you might find helpful.',
};

/**
 * The dot of `ahead` takes 8px plus a margin of 6px on either side, 20px in all. That is the size
 * of a small icon, so the labels stay on one line when a step changes its look.
 */
const LOOKS = {
  done: { color: 'successText', icon: <CheckCircleIcon titleAccess="Done:" fontSize="small" /> },
  active: { color: 'warningText', icon: <RadioButtonCheckedIcon fontSize="small" /> },
  ahead: {
    color: 'mutedText',
    icon: (
      <Box
        component="span"
        sx={{ width: 8, height: 8, margin: '6px', borderRadius: '50%', backgroundColor: 'themeGrey' }}
      />
    ),
  },
};

interface Props {
  stages?: DialogueStages;
  /** The session's results are there. */
  finished?: boolean;
  /** Shaped to stand among the coach's bubbles. */
  chatPaddingProfile?: boolean;
  /** The stages are on their way: their place is kept, so that nothing moves when they arrive. */
  isAwaited?: boolean;
}

/** How far a session has come. A tap on a step explains it. */
export function DialogueStageStepper({ stages = {}, finished, chatPaddingProfile, isAwaited }: Props) {
  const { tell, alert } = useAlert();
  const isEmpty = Object.keys(stages).length === 0;
  // Has to stay below the hook, which must run on every render. With `isAwaited` the empty stages
  // go on to be laid out, with the first step active, but hidden.
  if (isEmpty && !isAwaited) return null;
  // The step after the latest that has ended, so that none is left when all are done.
  const active = STAGES.findLastIndex((name) => stages[name]?.phase === 'ended') + 1;

  return (
    <Box
      role="group"
      aria-label="Stages of this chat"
      aria-live="off"
      sx={[
        {
          display: 'flex',
          padding: 0.5,
          borderRadius: '18px',
          backgroundColor: 'backPrimary',
          border: 1,
          borderColor: 'hairline',
        },
        Boolean(chatPaddingProfile) && {
          maxWidth: 'min(88%, 400px)',
          boxSizing: 'border-box',
          marginTop: '4px',
          borderTopLeftRadius: 4,
        },
        isEmpty && { visibility: 'hidden' },
      ]}
    >
      {STAGES.map((name, step) => {
        // The last step counts as done as soon as the results are there, even if no stage says
        // that `end` has ended.
        const hasResults = finished && name === 'end';
        // With only `mindset` ended `active` is 1: step 0 is done, step 1 active and the others
        // ahead. When the last stage has ended `active` lies beyond the row, so no step is active.
        const standing = step < active || hasResults ? 'done' : step === active ? 'active' : 'ahead';
        const text = DIALOGUE_STAGE_TEXTS[hasResults ? 'endResults' : name];
        return <Step key={name} label={LABELS[name]} standing={standing} onClick={() => tell(text)} />;
      })}
      {alert}
    </Box>
  );
}

/**
 * One step of the row. All but the first draw a line to the step before, from that one's centre to
 * their own, less 14px at both ends to leave the icons free. This works because `flex: 1` makes
 * the steps equally wide. Its `top` of 16px is the padding of 6px plus half an icon, so a change
 * of padding or icon size must change it too.
 */
function Step({
  label,
  standing,
  onClick,
}: {
  label: string;
  standing: keyof typeof LOOKS;
  onClick: () => void;
}) {
  const { color, icon } = LOOKS[standing];
  return (
    <ButtonBase
      focusRipple
      aria-current={standing === 'active' ? 'step' : undefined}
      onClick={(event) => {
        // An open explanation would take this tap for one beside it, and close.
        event.stopPropagation();
        onClick();
      }}
      sx={{
        flex: 1,
        flexDirection: 'column',
        gap: 0.25,
        paddingY: 0.75,
        borderRadius: '14px',
        color,
        font: 'inherit',
        fontSize: 12,
        fontWeight: standing === 'active' ? 700 : 400,
        '&:not(:first-of-type)::before': {
          content: '""',
          position: 'absolute',
          top: 16,
          left: 'calc(-50% + 14px)',
          right: 'calc(50% + 14px)',
          borderTop: 1,
          borderColor: 'hairline',
        },
      }}
    >
      {icon}
      {label}
    </ButtonBase>
  );
}
