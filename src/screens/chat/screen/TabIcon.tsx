import CoachIcon from '@mui/icons-material/ForumRounded';
import MentorIcon from '@mui/icons-material/SchoolRounded';
import { useBrand } from '@/core/data/brand/useBrand';
import { isAddress } from '@/core/data/storedText';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';
import type { Tab } from '../session/Chat';

/** The sign of the coach or the mentor. A brand with a logo of its own does not show ours. */
export function TabIcon({ tab }: { tab: Tab }) {
  const { programLogo } = useBrand();
  if (tab === 'Mentor') return <MentorIcon />;
  return isAddress(programLogo) ? <CoachIcon /> : <AppGlyphIcon />;
}
