/*
 * Shows the person's future self in a progress ring and, once the badges have loaded, a ring for
 * each earned badge. The badges come from one live query, whose state decides between progress,
 * failure with a retry, and the list. Both kinds of ring measure the person's experience points
 * against a badge's target, so they fill as points come in.
 */
import Box from '@mui/material/Box';
import ButtonBase from '@mui/material/ButtonBase';
import { useTheme } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { experienceOf } from '@/core/data/user/counters';
import { xpLevel } from '@/core/data/user/xpLevel';
import { logoImage } from '@/core/widgets/media';
import { LoadFailure } from '@/core/widgets/status/LoadFailure';
import { LoadingProgress } from '@/core/widgets/status/LoadingProgress';
import { ProgressRingButton } from '@/core/widgets/tiles/ProgressRingButton';
import { HomeCard } from '@/features/frames/HomeCard';
import { ALL_FAMILIES, type Badge, earnedBadges } from './badgeLists';
import { milestones, NO_DESCRIPTION, ringPercentage } from './milestones';
import { useBadges } from './useBadges';

/**
 * Matters only across all families, which list one badge each; a single family never yields more
 * than five.
 */
const MOST_BADGES = 10;
/**
 * The sizes follow the height of the window: at 800px the large ring is 120px and the small one
 * 96px. Below 640px the large one stays at 96px.
 */
const RING = { large: 'clamp(96px, 15vh, 150px)', small: 'clamp(72px, 12vh, 110px)' };
const COLUMN = { display: 'flex', flexDirection: 'column', alignItems: 'center', textAlign: 'center' };

/** The future self with its level, above the earned badges. */
export function MilestonesPanel({ family = ALL_FAMILIES }: { family?: string }) {
  // The future self is drawn in every state, so `data` has to be a list even before the query is
  // ready.
  const { data, status, retry } = useBadges();
  // Holds the id and not the badge, so the choice survives when an update brings new objects. One
  // id at most is held: a click on another badge moves it, a second click on the same badge clears
  // it.
  const [highlighted, setHighlighted] = useState<string>();

  return (
    <HomeCard title="Milestones">
      <FutureSelf latestTotal={earnedBadges(data).latestTotal} />
      {status === 'loading' && <LoadingProgress />}
      {status === 'failed' && <LoadFailure what="Your badges" inline onRetry={retry} />}
      {status === 'ready' && (
        <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1 }}>
          {milestones(data, family, MOST_BADGES).map((badge) => (
            <BadgeRing
              key={badge.id}
              badge={badge}
              isLarge={badge.id === highlighted}
              onClick={() => setHighlighted(badge.id === highlighted ? undefined : badge.id)}
            />
          ))}
        </Box>
      )}
    </HomeCard>
  );
}

/**
 * The ring runs to 1.4 times the target of the latest total badge: with a target of 100, 70 points
 * fill it by half. Without such a badge or target it shows a fixed 10 percent.
 */
function FutureSelf({ latestTotal }: { latestTotal: Badge | undefined }) {
  const user = useSessionUser();
  const { palette } = useTheme();
  const self = user.achievementSelf;
  const level = xpLevel(user);
  // Without a text the whole section is left out. The return has to stay below the hooks, which
  // React needs in the same order on every render.
  if (!self?.text) return null;

  return (
    <Box sx={{ ...COLUMN, paddingBottom: 2, borderBottom: 1, borderColor: 'hairline' }}>
      <ProgressRingButton
        percentage={ringPercentage(experienceOf(user), latestTotal?.target) ?? 10}
        colorCircle={palette.themeGold}
        colorButton="transparent"
        height={RING.large}
        image={self.icon || logoImage}
      />
      <Typography>{level > 0 ? `${self.text} - Level ${level}` : self.text}</Typography>
      <Typography sx={{ fontWeight: 700 }}>{self.explanationShort}</Typography>
    </Box>
  );
}

/**
 * When large, the ring takes a full row of the wrapping list and shows its title and description.
 * The label carries both at either size, so a screen reader need not open it first.
 */
function BadgeRing({ badge, isLarge, onClick }: { badge: Badge; isLarge: boolean; onClick(): void }) {
  // Zero points count as one, so with a target of 100 the ring starts at about 0.7 percent and not
  // empty.
  const points = experienceOf(useSessionUser());
  const { palette } = useTheme();
  // Only a missing description is replaced; an empty one stays empty and drops out of the label.
  const description = badge.description ?? NO_DESCRIPTION;

  return (
    <ButtonBase
      aria-label={[badge.title, description].filter(Boolean).join(': ')}
      aria-expanded={isLarge}
      onClick={onClick}
      sx={{ ...COLUMN, flexBasis: isLarge ? '100%' : 'auto', borderRadius: 3 }}
    >
      <ProgressRingButton
        percentage={ringPercentage(points, badge.target)}
        colorCircle={palette.themeGrey}
        colorButton="transparent"
        height={isLarge ? RING.large : RING.small}
        image={badge.iconUrl}
      />
      {isLarge && (
        <Typography component="span" sx={{ paddingBottom: 1 }}>
          {badge.title}
          <Box component="b" sx={{ display: 'block' }}>
            {description}
          </Box>
        </Typography>
      )}
    </ButtonBase>
  );
}
