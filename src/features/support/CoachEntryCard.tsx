/*
 * Draws one of several fixed entry tiles, chosen by its key, with a line of text below. A tap on
 * the tile navigates to the entry's route.
 */
import Typography from '@mui/material/Typography';
import { useNavigate } from 'react-router';
import { ROUTES } from '@/core/routes';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';

interface Entry {
  title: string;
  subtitle?: string;
  line: string;
  route: string;
  /** Without one the brand's logo shows. */
  Icon?: typeof PAGE_ICONS.Users;
}

/**
 * `satisfies` checks each entry but keeps the keys as they are written. `chosenStepType` is
 * derived from them, so a new entry can be chosen at once and a misspelt key does not compile.
 */
const ENTRIES = {
  teams: {
    title: 'Open Users Panel',
    line: 'Invite Users • Manage Teams',
    route: ROUTES.COACH,
    Icon: PAGE_ICONS.Users,
  },
  app: {
    title: 'Start Enduser App',
    subtitle: 'Explore the end user’s AI experience',
    line: 'Test AI Coach • 5-minute self-coaching',
    route: ROUTES.PROGRAM,
  },
  creator: {
    title: 'Open Creator Tool',
    line: 'Customize App • Create Coaching Programs',
    route: ROUTES.COACH_CONTENT,
    Icon: PAGE_ICONS.Creator,
  },
  support: {
    title: 'Support Chats',
    line: 'Chat with Users • Hotline',
    route: ROUTES.SUPPORT,
    Icon: PAGE_ICONS.Support,
  },
} satisfies Record<string, Entry>;

export function CoachEntryCard({ chosenStepType }: { chosenStepType: keyof typeof ENTRIES }) {
  // The annotation is needed: not all entries have a `subtitle` or an `Icon`, and only as an
  // `Entry` can both be read from any of them. The logo's empty `alt` keeps it silent for screen
  // readers, as the title already names the tile.
  const { title, subtitle, line, route, Icon }: Entry = ENTRIES[chosenStepType];
  const navigate = useNavigate();

  return (
    <div>
      <ImageTile
        title={title}
        subtitle={subtitle}
        avatarImage={Icon ? <Icon sx={{ p: 1, color: 'accentText' }} /> : <BrandLogo alt="" />}
        backgroundColor="white"
        clickText="Open"
        onClick={() => navigate(route)}
      />
      <Typography variant="body2" sx={({ styles }) => styles.textSupportCenter}>
        {line}
      </Typography>
    </div>
  );
}
