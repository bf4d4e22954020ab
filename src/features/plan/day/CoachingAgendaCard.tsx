/*
 * Counts a newcomer's chats and leads to the next one, by tap or by itself. The chat count taken
 * from the user decides what is shown: below `AGENDA_CHATS` a countdown to the next chat, from
 * there on the congratulations, and the row of steps in both cases. `openChat` is the single way
 * out, shared by the countdown, its button and the steps. The countdown's end combines the time at
 * which the chat is due with the person's last act, so it starts again while somebody is active.
 */
import DoneIcon from '@mui/icons-material/CheckCircleRounded';
import TrophyIcon from '@mui/icons-material/EmojiEventsRounded';
import WaitingIcon from '@mui/icons-material/ScheduleRounded';
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import ButtonBase from '@mui/material/ButtonBase';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { Link, useLocation, useNavigate } from 'react-router';
import { showNotice } from '@/core/data/notice';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { chatsOf } from '@/core/data/user/counters';
import { useAnyDialogOpen } from '@/core/platform/back/useAnyDialogOpen';
import { now } from '@/core/platform/clock';
import { usePageVisible } from '@/core/platform/screen/usePageVisible';
import { ROUTES } from '@/core/routes';
import { wellDoneImage } from '@/core/widgets/media';
import { AppGlyphIcon } from '@/core/widgets/pictures/AppGlyphIcon';
import { ProgressRingButton } from '@/core/widgets/tiles/ProgressRingButton';
import { HomeCard } from '@/features/frames/HomeCard';
import { isNewcomer } from '../homeCards';
import { AGENDA_CHATS, nextChatAt, OVERDUE_MS, progressLine } from './agenda';
import { Countdown } from './Countdown';
import { useLastAct } from './useLastAct';

const TWO_CHATS_A_DAY = 'You can complete 2 chats per day, one in the morning and one in the evening.';

/** Walks a newcomer through the first four chats. */
export function CoachingAgendaCard({ help }: { help?: string }) {
  const user = useSessionUser();
  const navigate = useNavigate();
  // Where the chat is already open, navigating to it would change nothing visible, so `openChat`
  // explains the daily limit instead.
  const isInChat = useLocation().pathname === ROUTES.ROUTINE;
  const chats = chatsOf(user);
  const openChat = () => (isInChat ? showNotice(TWO_CHATS_A_DAY) : void navigate(ROUTES.ROUTINE));

  return (
    <HomeCard title="Coaching Agenda" help={help}>
      {isNewcomer(user) && (
        <Typography variant="body2" color="info" align="center">
          4 reflection practices • Explore personal vision
        </Typography>
      )}
      {chats < AGENDA_CHATS && <NextChat openChat={openChat} />}
      <Typography align="center">{progressLine(chats)}</Typography>
      <Steps chats={chats} onClick={openChat} />
      {chats >= AGENDA_CHATS && <Congratulations />}
    </HomeCard>
  );
}

/**
 * Mounted only while chats are left on the agenda, so the automatic opening ends together with it.
 */
function NextChat({ openChat }: { openChat(): void }) {
  const user = useSessionUser();
  // Computed once on mount and then kept: later renders, which come with every act, must not work
  // it out again from a later `now()`.
  const [due] = useState(() => nextChatAt(user, now()));
  // Nobody is taken away from what they are doing.
  const atRest = useLastAct() + OVERDUE_MS;
  // An open dialog or a hidden page holds back the automatic opening, but not a tap. Both are
  // checked at the moment of zero. `Countdown` does not ask again while it stands at zero; a
  // further act moves the end ahead, and the next zero checks anew.
  const isBusy = useAnyDialogOpen();
  const isVisible = usePageVisible();

  // The later of the two times wins. With a chat due at 09:00:00 and a last act at 09:05:10, the
  // countdown ends `OVERDUE_MS` after 09:05:10; with a chat due at noon, the acts of the morning
  // do not matter.
  return (
    <ButtonBase
      onClick={openChat}
      sx={{ flexDirection: 'column', justifySelf: 'center', px: 2, borderRadius: 3 }}
    >
      <Typography component="span" color="secondary" sx={{ fontWeight: 700 }}>
        Time for next AI chat:
      </Typography>
      <Countdown end={Math.max(due, atRest)} onZero={() => !isBusy && isVisible && openChat()} />
    </ButtonBase>
  );
}

/**
 * The steps are no separate chats to choose from: each has the same `onClick`, whatever its state,
 * and differs only in look.
 */
function Steps({ chats, onClick }: { chats: number; onClick(): void }) {
  const { palette } = useTheme();

  // The finished steps are tested first, so the last one keeps its trophy and merely turns from
  // grey to green. With 2 chats done, steps 1 and 2 are ticked green, 3 shows the app's glyph as
  // the next, and 4 a grey trophy. With more chats than steps, all are green.
  function lookOf(step: number) {
    const isLast = step === AGENDA_CHATS;
    if (step <= chats) return { icon: isLast ? TrophyIcon : DoneIcon, colorButton: palette.themeAlertGreen };
    if (step === chats + 1) return { icon: AppGlyphIcon, colorButton: palette.accentText };
    return { icon: isLast ? TrophyIcon : WaitingIcon, colorButton: palette.themeGrey };
  }

  // A ring is either full or empty, as a chat counts only as a whole. The list of steps is written
  // out, so it has to be kept in line with `AGENDA_CHATS`, which supplies the total in the text
  // and marks the last step.
  return (
    <Box
      role="group"
      aria-label="Coaching Modules"
      sx={{ display: 'flex', justifyContent: 'space-evenly', py: 0.5, overflowX: 'auto' }}
    >
      {[1, 2, 3, 4].map((step) => (
        <ProgressRingButton
          key={step}
          text={`Chat ${step}/${AGENDA_CHATS}`}
          height={56}
          percentage={step <= chats ? 100 : 0}
          colorCircle={palette.themeAlertGreen}
          onClick={onClick}
          {...lookOf(step)}
        />
      ))}
    </Box>
  );
}

/**
 * Stands below the finished steps, not in their place, and stays for any count from `AGENDA_CHATS`
 * upwards.
 */
function Congratulations() {
  return (
    <Box sx={{ display: 'grid', justifyItems: 'center', gap: 1, textAlign: 'center' }}>
      <img src={wellDoneImage} alt="well done" height={120} />
      <Typography>You activated your personal AI analysis</Typography>
      <Typography variant="h4" component="h3">
        Congratulations!
      </Typography>
      <Button component={Link} to={ROUTES.STATS}>
        Show AI insights
      </Button>
    </Box>
  );
}
