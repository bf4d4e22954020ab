/*
 * Draws one button whose labels come from the day's open sessions. The session timing goes through
 * `openSessions`, and each resulting kind and status picks its words from `LABELS`. The current
 * program's colour tints the whole button, and a session that is not yet done lifts it with a
 * shadow. The button does not know where it leads: the host passes `onClick`, which is wrapped by
 * `oncePerTap`.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { alpha, type Theme } from '@mui/material/styles';
import { lookupValueField } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { oncePerTap } from '@/core/widgets/oncePerTap';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { isHexColor } from '@/core/widgets/readableColor';
import { openSessions } from './openSessions';
import { useBot } from './useBot';
import { useSessionTiming } from './useSessionTiming';

/**
 * Looked up by a session's kind and then its status, so a new kind or status needs its words here,
 * or the label stays without text.
 */
const LABELS = {
  priming: { START: 'Start Coaching Chat', CONTINUE: 'Finish Coaching Chat', DONE: 'Continue Chat' },
  reflection: { START: 'Start Reflection', CONTINUE: 'Finish AI Chat', DONE: 'Continue Chat' },
};

/** One large button in the program's colour that names the chat that is due. It lies flat when none is. */
export function ChatActionCard({ withPicture, onClick }: { withPicture?: boolean; onClick(): void }) {
  const { currentCategory } = useSessionUser();
  // May be undefined, for example when the program sets no colour; `card` then falls back to the
  // theme.
  const color = lookupValueField(useCatalogue().leadershipCategories, currentCategory, 'backgroundColor');
  const { Icon } = useBot();
  const sessions = openSessions(useSessionTiming());
  // False for an empty list as well, so a button without sessions lies as flat as one whose
  // sessions are all done.
  const isDue = sessions.some(({ status }) => status !== 'DONE');
  const icon = <Icon fontSize="large" sx={{ color: 'accentText' }} />;

  // `sx` gets a function because the styles need the theme. Without sessions a label with the icon
  // alone takes the place of the words, so the button does not stand empty.
  return (
    <ButtonBase onClick={oncePerTap(onClick)} sx={(theme) => card(theme, color, isDue)}>
      {withPicture && <BrandLogo alt="" sx={logo} />}
      {sessions.map(({ kind, status }) => (
        <Box key={kind} component="span" className="label" sx={label}>
          {LABELS[kind][status]} {icon}
        </Box>
      ))}
      {sessions.length === 0 && (
        <Box component="span" className="label" sx={{ ...label, p: 2 }}>
          {icon}
        </Box>
      )}{' '}
      <Box component="span" sx={corner}>
        Start
      </Box>
    </ButtonBase>
  );
}

/**
 * The check must come before `alpha`, which throws on a colour it cannot parse. Anything but a hex
 * colour, undefined included, becomes the theme's secondary colour. The gradient and the shadow
 * are both derived from that one value, so they match.
 */
function card({ palette, borderRadius }: Theme, programColor: string | undefined, isDue: boolean) {
  const color = isHexColor(programColor) ? programColor : palette.secondary.main;
  return {
    flexDirection: 'column',
    gap: 1,
    width: '100%',
    minHeight: 148,
    // The word in the corner grows with the person's text size.
    padding: 'calc(1.125rem + 18px) 12px',
    borderRadius: `${borderRadius}px`,
    background: `linear-gradient(289deg, ${alpha(color, 0.67)}, ${color})`,
    boxShadow: isDue ? `0 8px 20px -6px ${alpha(color, 0.8)}` : 'none',
    '@media (hover: hover)': { '&:hover .label': { transform: 'scale(1.04)' } },
  } as const;
}

// The program's colour may be any, so words stand on paper of their own.
const onPaper = { borderRadius: 99, backgroundColor: 'backPaper', fontWeight: 700 };

/**
 * `position: relative` matters although nothing is shifted: the logo is absolutely positioned and
 * would otherwise be painted over the words. With both positioned, the later element in the markup
 * lies on top.
 */
const label = {
  ...onPaper,
  position: 'relative',
  display: 'flex',
  alignItems: 'center',
  gap: 1.5,
  padding: '10px 18px 10px 24px',
  color: 'paperText',
  fontSize: '1.125rem',
  boxShadow: 2,
  transition: 'transform 0.15s',
} as const;

/**
 * Placed against the button, which MUI's `ButtonBase` makes a positioned element, and taken out of
 * the column, so it does not push the labels down.
 */
const corner = {
  ...onPaper,
  position: 'absolute',
  top: 8,
  right: 8,
  padding: '2px 10px',
  color: 'accentText',
  fontSize: '0.75rem',
} as const;

/**
 * Sized in percent of the button, because the button grows with the number of labels: 14% above,
 * 72% high and 14% below keep the logo centred vertically.
 */
const logo = {
  position: 'absolute',
  top: '14%',
  left: '6%',
  height: '72%',
  maxWidth: '22%',
  objectFit: 'contain',
  borderRadius: 3,
} as const;
