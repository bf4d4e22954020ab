/*
 * Shows a card's heading, with a help button at the far end if a handler is given.
 */
import HelpIcon from '@mui/icons-material/HelpOutlineRounded';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import Typography from '@mui/material/Typography';

export function CardTitle({ title, onHelp }: { title: string; onHelp?: () => void }) {
  // The negative margin offsets the button's padding, so that the row grows less in height when
  // help is offered.
  return (
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between' }}>
      <Typography variant="h5" component="h2">
        {title}
      </Typography>
      {onHelp && (
        <IconButton aria-label={`Help on ${title}`} onClick={onHelp} sx={{ margin: -1, color: 'mutedText' }}>
          <HelpIcon />
        </IconButton>
      )}
    </Box>
  );
}
