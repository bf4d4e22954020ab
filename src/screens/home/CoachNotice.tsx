/*
 * Shows a coach a bold notice that this is the end users' view, worded for the kind of screen in
 * use.
 */
import WarningIcon from '@mui/icons-material/WarningAmberRounded';
import Typography from '@mui/material/Typography';
import { useIsDesktop } from '@/core/platform/screen/useScreen';

/** Tells a coach that the tools for coaching are elsewhere. */
export function CoachNotice() {
  // Off the desktop the text breaks after the first sentence and adds that a PC browser is needed.
  const isDesktop = useIsDesktop();
  return (
    <Typography color="error" align="center" sx={{ fontWeight: 700 }}>
      <WarningIcon fontSize="small" sx={{ mr: 0.5, verticalAlign: 'text-bottom' }} />
      This is the end users' app view. {!isDesktop && <br />}
      {isDesktop
        ? 'Please switch to the Teams Panel or Creator Tool.'
        : 'Please access the Teams Panel or Creator Mode within a PC browser.'}
    </Typography>
  );
}
