/*
 * Draws the brand's logo beside the name of the bot. The name comes from the brand settings if
 * `countsAsFilled` accepts it, and is otherwise 'Velmo'.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { countsAsFilled } from '@/core/data/storedText';
import { BrandLogo } from '@/core/widgets/pictures/BrandLogo';

/** The bot's picture and name, above what it says. */
export function AvatarLine() {
  const { programAvatarName } = useBrand();
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
      <BrandLogo alt="Coach" sx={{ width: 30, height: 30, borderRadius: '8px', objectFit: 'cover' }} />
      <Typography sx={{ fontWeight: 700 }}>
        {countsAsFilled(programAvatarName) ? programAvatarName : 'Velmo'}
      </Typography>
    </Box>
  );
}
