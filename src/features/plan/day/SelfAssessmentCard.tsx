/*
 * Offers two questionnaires and, during the first day without a result, a countdown to that day's
 * end. The start of the journey gives the end of the day, and the stored assessment decides
 * between the invitation and the praise. Nothing is saved or opened here: both tiles call back to
 * the host, and a new result arrives through the `user` prop.
 */
import ThrivingIcon from '@mui/icons-material/LocalFloristRounded';
import PersonalityIcon from '@mui/icons-material/PsychologyRounded';
import Typography from '@mui/material/Typography';
import type { UserRecord } from '@/core/data/records/user';
import { useNow } from '@/core/platform/useNow';
import { ImageTile } from '@/core/widgets/tiles/ImageTile';
import { HomeCard } from '@/features/frames/HomeCard';
import { isNewcomer } from '../homeCards';
import { TileGrid } from '../TileGrid';
import { dayAfter } from './agenda';
import { Countdown } from './Countdown';

/**
 * The user comes in as a prop, not from the session, so the card can be drawn for any record, as
 * its tests do.
 */
interface Props {
  user: UserRecord;
  onPersonalityTest(): void;
  onThrivingSurvey(): void;
}

const ICON = { p: 1, color: 'accentText' };

/** Invites a newcomer to the two questionnaires, within the first day. The host opens them. */
export function SelfAssessmentCard({ user, onPersonalityTest, onThrivingSurvey }: Props) {
  // The start may be absent, and `dayAfter` is then given undefined. For a journey begun at 09:00
  // the end is 09:00 on the next day, 24 hours later, not midnight.
  const endOfFirstDay = dayAfter(user.journeyStartedAt?.seconds);
  // Strictly before the end, so the countdown leaves the page on reaching it and does not linger
  // at 00:00:00.
  const isFirstDay = useNow().getTime() < endOfFirstDay;
  // Compared with undefined because 0 is a valid result, which a plain truth test would take for
  // none.
  const hasResult = user.userAssessment?.pA !== undefined;

  // A result removes the countdown and changes the text, but both tiles stay, so either
  // questionnaire can be opened again.
  return (
    <HomeCard
      title="Self-Assessment"
      help="mission"
      footer={isNewcomer(user) ? 'Personality test • Skill evaluation' : undefined}
    >
      <Typography variant="body2" color="info" align="center">
        Strength & Weakness • Thriving levels
      </Typography>
      {!hasResult && isFirstDay && <Countdown end={endOfFirstDay} />}
      <Typography align="center">
        {hasResult
          ? 'Well done. Understanding your scores will help you to set up the perfect personal Coaching Plan.'
          : 'Complete your personal assessment.'}
      </Typography>
      <TileGrid>
        <ImageTile
          title="Personality Test"
          subtitle="Start Test"
          avatarImage={<PersonalityIcon sx={ICON} />}
          backgroundColor="white"
          button="Start"
          onClick={onPersonalityTest}
        />
        <ImageTile
          title="Thriving Survey"
          subtitle="Start Assessment"
          avatarImage={<ThrivingIcon sx={ICON} />}
          backgroundColor="white"
          button="Start"
          onClick={onThrivingSurvey}
        />
      </TileGrid>
    </HomeCard>
  );
}
