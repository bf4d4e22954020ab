import { useBrand } from '@/core/data/brand/useBrand';
import { countsAsFilled } from '@/core/data/storedText';
import { PAGE_ICONS } from '@/core/widgets/page/pageIcons';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';

/** What the bot is called, and its icon. A brand's own bot does not wear our glyph. */
export function useBot() {
  const { programAvatarName } = useBrand();
  return countsAsFilled(programAvatarName)
    ? { name: programAvatarName, Icon: PAGE_ICONS.Chat }
    : { name: 'AI Coach', Icon: AppGlyphIcon };
}
