/*
 * Shows the settings of the chat in three groups, each reading the user from the chat state and so
 * following what is stored. Switches are written to the user record through store, apart from the
 * sound, which goes through setMute. Name, life stage and module are not edited here: their
 * buttons hand a sentence to openProfile or openTopics. Finishing and the tutorial work through
 * the chat state.
 */
import AccountIcon from '@mui/icons-material/AccountCircle';
import LifeStageIcon from '@mui/icons-material/BadgeRounded';
import FocusIcon from '@mui/icons-material/CenterFocusStrongRounded';
import DarkIcon from '@mui/icons-material/DarkModeRounded';
import RewardsIcon from '@mui/icons-material/EmojiEventsRounded';
import ModuleIcon from '@mui/icons-material/ExploreRounded';
import FastIcon from '@mui/icons-material/FastForwardRounded';
import ResultsIcon from '@mui/icons-material/FlagRounded';
import TutorialIcon from '@mui/icons-material/HelpOutlineOutlined';
import LevelIcon from '@mui/icons-material/SignalCellularAltRounded';
import SoundOffIcon from '@mui/icons-material/VolumeOffRounded';
import SoundOnIcon from '@mui/icons-material/VolumeUpRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import { useBrand } from '@/core/data/brand/useBrand';
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import type { Changes } from '@/core/data/gateway/database';
import type { UserRecord } from '@/core/data/records/user';
import { SideDialog } from '@/core/widgets/dialogs/SideDialog';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { SettingsRow } from '@/core/widgets/settings/SettingsRow';
import { ItemAvatarChip } from '@/core/widgets/tiles/ItemAvatarChip';
import { isInDanger } from '@/features/conversation/distress';
import { LatestMilestone } from '@/features/xp/badges/LatestMilestone';
import { wantsMentoring } from '../answer/offers';
import { useChat, useChatState } from '../screen/ChatContext';
import type { Chat } from '../session/Chat';
import { hasEnded } from '../session/chatView';
import { openProfile, openTopics } from '../session/choices';
import { showResults } from '../session/leaving';
import { setMute } from '../session/setMute';
import { write } from '../turns/chatWrites';
import { callingName, difficultyLevel, lifeStageLabel } from './settingLabels';
import { VoiceChooser } from './VoiceChooser';

/**
 * Takes the user's id at the moment of the change, not of the render. A dotted key such as
 * 'features.darkmode' names a single feature, so the switches don't have to write back the
 * features they leave alone.
 */
const store = (chat: Chat, changes: Changes<UserRecord>) =>
  write(chat, (writes) => writes.update(chat.gateway.user(chat.getState().user.uid), changes));

export function SettingsDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const chat = useChat();
  const name = useChatState(({ user }) => callingName(user));
  // Comparing with true turns a missing feature into false, which keeps the Switch controlled from
  // its first render.
  const isDark = useChatState(({ user }) => user.features?.darkmode === true);
  // The row for finishing disappears when the dialogue has ended, and also while the messages show
  // somebody in danger, so that the chat can't be cut short from here at such a time.
  const mayFinish = useChatState(({ dialogue, messages }) => !hasEnded(dialogue) && !isInDanger(messages));

  function finish() {
    // Closes the settings and sets hurried in one step, before showResults runs, so the results
    // don't start with this dialog still open. The flag stays set until something resets it, as
    // requestSession does for a new round.
    chat.setState({ dialog: undefined, hurried: true });
    showResults(chat);
  }

  // The name serves both as the visible text and as the start of the button's label, so a screen
  // reader hears the present name and what a click does. Changing it takes the person to the
  // profile with a ready sentence and question.
  return (
    <SideDialog open={open} onClose={onClose} title="Chat Settings">
      <Box sx={{ display: 'grid', justifyItems: 'center', marginBottom: 1 }}>
        <Typography color="textSecondary">Advanced chat settings</Typography>
        <Button
          variant="outlined"
          aria-label={`${name}: Change Name`}
          onClick={() => openProfile(chat, 'I want to change my name.', 'What is your name?')}
          sx={{ flexDirection: 'column', color: 'accentText', fontSize: 18, textTransform: 'none' }}
        >
          <AccountIcon sx={{ fontSize: 44 }} />
          {name}
        </Button>
      </Box>
      <Switches />
      <Profile />
      <SettingsCard>
        <SettingsRow icon={<DarkIcon />} label="Dark Mode:" hint="Change the app to dark mode.">
          <Switch checked={isDark} onChange={(_, isOn) => store(chat, { 'features.darkmode': isOn })} />
        </SettingsRow>
        <SettingsRow
          icon={<TutorialIcon />}
          label="Open Tutorial:"
          hint="Learn more about the design of Velmo's reflection practice."
          onClick={() => chat.setState({ dialog: { name: 'tutorials' } })}
        />
        {mayFinish && (
          <SettingsRow
            icon={<ResultsIcon />}
            label="Show Results:"
            hint="End the chat now, and show tips and new goals."
            value="Finish"
            onClick={finish}
          />
        )}
      </SettingsCard>
    </SideDialog>
  );
}

/**
 * Holds the settings that depend on each other. A switch which rules out another setting writes
 * both in the same update, so no state in between is ever stored.
 */
function Switches() {
  const chat = useChat();
  const user = useChatState((state) => state.user);
  // The defaults fill in what is missing: with features of just { fastmode: true }, gamification
  // is false and voiceId undefined. A user without features gets false for both switches.
  const { fastmode = false, gamification = false, voiceId } = user.features ?? {};

  // Sound and focus show the opposite of what is stored: sound on means muteAudio false, focus on
  // means mentormode false. Turning fast mode on stores fastmode true and muteAudio true, which
  // also hides the voices; turning it off stores fastmode false alone, so the sound stays off
  // until switched on again. Focus mode does the same to the rewards: on clears gamification, off
  // doesn't bring it back. Spreading the false of an unmet condition adds no key.
  return (
    <SettingsCard>
      <SettingsRow
        icon={user.muteAudio ? <SoundOffIcon /> : <SoundOnIcon />}
        label="Audio Off/On:"
        hint="Choose if you want to listen to audio (normal speed mode)."
      >
        <Switch checked={!user.muteAudio} onChange={(_, isOn) => setMute(chat, !isOn)} />
      </SettingsRow>
      {!user.muteAudio && (
        <VoiceChooser voiceId={voiceId} onChoose={(voice) => store(chat, { 'features.voiceId': voice })} />
      )}
      <SettingsRow
        icon={<FastIcon />}
        label="Fast Mode:"
        hint="Velmo scrolls quickly through questions (no audio)."
      >
        <Switch
          checked={fastmode}
          onChange={(_, isOn) => store(chat, { 'features.fastmode': isOn, ...(isOn && { muteAudio: true }) })}
        />
      </SettingsRow>
      <SettingsRow
        icon={<FocusIcon />}
        label="Focus Mode:"
        hint="Pure Coaching - No articles, buttons, tips and rewards during the chat."
      >
        <Switch
          checked={!wantsMentoring(user)}
          onChange={(_, isOn) =>
            store(chat, { 'features.mentormode': !isOn, ...(isOn && { 'features.gamification': false }) })
          }
        />
      </SettingsRow>
      <SettingsRow
        icon={<RewardsIcon />}
        label="Show rewards:"
        hint="To focus better, you can hide the rewards from popping up during chat."
      >
        <Switch
          checked={gamification}
          onChange={(_, isOn) => store(chat, { 'features.gamification': isOn })}
        />
      </SettingsRow>
      {gamification && <LatestMilestone />}
    </SettingsCard>
  );
}

/**
 * Shows what the coaching is based on. Life stage and module can be clicked, and both lead out of
 * this dialog's own writes into the flows of openProfile and openTopics. The difficulty level has
 * no click handler and is there to be read.
 */
function Profile() {
  const chat = useChat();
  const user = useChatState((state) => state.user);
  // The life stage label depends on the brand as well as on the user. When there is none, the row
  // shows "Add" and still leads to the same question.
  const brand = useBrand();
  // The chip looks the module up in this catalogue, by the stored value after stripValueVariant
  // has been applied to it.
  const { leadershipQualities } = useCatalogue();

  return (
    <SettingsCard>
      <SettingsRow
        icon={<LifeStageIcon />}
        label="Life Stage:"
        hint="Depending on the stage of your life and the role you play, Velmo will talk to you differently."
        value={lifeStageLabel(user, brand) ?? 'Add'}
        onClick={() =>
          openProfile(
            chat,
            'I want to change my current life stage setting.',
            'What is your current life stage?',
            'utter_ask_job',
          )
        }
      />
      <SettingsRow
        icon={<LevelIcon />}
        label="Difficulty Level:"
        hint="There are different levels of difficulty for the questions."
        value={difficultyLevel(user)}
      />
      <SettingsRow
        icon={<ModuleIcon />}
        label="Current Main Module:"
        hint="Restart the chat with a different module."
        value={
          <Box
            component="span"
            sx={{ display: 'grid', justifyItems: 'end', '& > span': { margin: '0 0 4px' } }}
          >
            <ItemAvatarChip
              dict={leadershipQualities}
              item={stripValueVariant(user.currentLeadershipQuality)}
              textBlock="My Module"
              squareSize={28}
            />
            Change
          </Box>
        }
        onClick={() => openTopics(chat, 'I want to change my coaching module!')}
      />
    </SettingsCard>
  );
}
