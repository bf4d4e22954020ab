/*
 * Shows the sound state and, for users with gamification on, the progress of their experience
 * points. Both open the settings dialog through the chat state, and neither changes a setting
 * itself.
 */
import SoundOffIcon from '@mui/icons-material/VolumeOffRounded';
import SoundOnIcon from '@mui/icons-material/VolumeUpRounded';
import Box from '@mui/material/Box';
import IconButton from '@mui/material/IconButton';
import { logAnalyticsEvent } from '@/core/platform/analytics';
import { XPProgressBar } from '@/features/xp/XPProgressBar';
import { useChat, useChatState } from '../screen/ChatContext';

/** The end of the header. Sound and experience points both lead to the settings that steer them. */
export function SettingsButtons() {
  const chat = useChat();
  const isMute = useChatState(({ user }) => user.muteAudio);
  const showsExperience = useChatState(({ user }) => user.features?.gamification);
  const moment = useChatState((state) => state.moment);
  // Raised by requestContinue and requestSession when they begin. The progress bar reports when
  // its moment is over, and then moment and plusOne are cleared together, so that neither outlasts
  // the other.
  const plusOne = useChatState((state) => state.plusOne);
  const open = () => chat.setState({ dialog: { name: 'settings' } });

  // The sound button alone logs the view; a click on the progress bar opens the same dialog
  // without an event.
  function openBySound() {
    open();
    logAnalyticsEvent('screen_view', 'PageRoutineSettings');
  }

  return (
    <Box sx={{ display: 'flex', alignItems: 'center', marginLeft: 'auto' }}>
      <IconButton aria-label="Sound and settings" color="inherit" onClick={openBySound}>
        {isMute ? <SoundOffIcon /> : <SoundOnIcon />}
      </IconButton>
      {showsExperience && (
        <XPProgressBar
          moment={moment}
          plusOne={plusOne}
          onMomentDone={() => chat.setState({ moment: undefined, plusOne: false })}
          onClick={open}
        />
      )}
    </Box>
  );
}
