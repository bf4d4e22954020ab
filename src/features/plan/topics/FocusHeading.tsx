import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';

/** A small picture and bold words, over the vision or the module. */
export function FocusHeading({ picture, alt, children }: { picture: string; alt: string; children: string }) {
  return (
    <Box component="span" sx={{ display: 'flex', alignItems: 'center', justifyContent: 'center', gap: 1 }}>
      <img src={picture} alt={alt} width={32} height={32} />
      <Typography component="span" variant="subtitle1" sx={{ fontWeight: 700 }}>
        {children}
      </Typography>
    </Box>
  );
}
