import ChatIcon from '@mui/icons-material/ForumRounded';
import { useBrand } from '@/core/data/brand/useBrand';
import { countsAsFilled } from '@/core/data/storedText';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';

/** What the bot is called, and its icon. A brand's own bot does not wear our glyph. */
export function useBot() {
  const { programAvatarName } = useBrand();
  return countsAsFilled(programAvatarName)
    ? { name: programAvatarName, Icon: ChatIcon }
    : { name: 'AI Coach', Icon: AppGlyphIcon };
}
