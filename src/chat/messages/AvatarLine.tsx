/*
 * Shows the brand's logo and avatar name, with a fallback for each.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { placeholderImage } from '@/core/widgets/media';

/** The bot's picture and name, above what it says. */
export function AvatarLine() {
  // The defaults let the length checks below work on a missing value too: a logo of 10 characters
  // or fewer gives the placeholder, a name of 2 or fewer gives 'Velmo'.
  const { programLogo = '', programAvatarName = '' } = useBrand();
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', gap: 1 }}>
      <Box
        component="img"
        src={programLogo.length > 10 ? programLogo : placeholderImage}
        alt="Coach"
        sx={{ width: 30, height: 30, borderRadius: '8px', objectFit: 'cover' }}
      />
      <Typography sx={{ fontWeight: 700 }}>
        {programAvatarName.length > 2 ? programAvatarName : 'Velmo'}
      </Typography>
    </Box>
  );
}
