/*
 * Offers the life stages as buttons and stores the one that is tapped. Which button is pressed is
 * worked out from the person's record and not kept in state, so it changes only when a new record
 * arrives. `coachAccount` is passed on to the wording and to the write, where it leaves out the
 * diary statement that would speak for the client.
 */
import Box from '@mui/material/Box';
import Button from '@mui/material/Button';
import { useBrand } from '@/core/data/brand/useBrand';
import { messageOf } from '@/core/data/errors/messageOf';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { LifeStage } from '@/core/data/records/signupCode';
import type { Person } from '@/core/data/records/user';
import { LIFE_STAGES, lifeStageKey } from '@/core/data/user/lifeStages';
import { settinggoal } from '@/core/widgets/media';
import { SettingsCard } from '@/core/widgets/settings/SettingsCard';
import { useAlert } from '@/core/widgets/status/useAlert';
import { chooseLifeStage, lifeStageSentence } from './chooseLifeStage';

interface Props {
  user: Person;
  /** A coach sets the stage of the client `user`. */
  coachAccount?: boolean;
  /** The form for a dialog, with its title in the middle. */
  quick?: boolean;
}

export function LifeStageSetting({ user, coachAccount, quick }: Props) {
  const gateway = useGateway();
  const ownNames = useBrand().programLifeStages;
  const { tell, alert } = useAlert();

  function choose(stage: LifeStage) {
    // Told before the write has finished. If the write fails, the error is told through the same
    // alert.
    tell(lifeStageSentence(stage, coachAccount));
    chooseLifeStage(gateway, user, stage, coachAccount).catch((error) => tell(messageOf(error)));
  }

  return (
    <SettingsCard
      title="Life Stage"
      isTitleCentred={quick}
      icon={<img src={settinggoal} alt="" width={30} height={30} />}
    >
      <Box sx={{ display: 'flex', flexWrap: 'wrap', justifyContent: 'center', gap: 1, paddingBlock: 1 }}>
        {LIFE_STAGES.map(({ stage, filterKey, caption }) => {
          // A brand with names of its own also decides which stages appear: one that it does not
          // name yields undefined here and gets no button. Without such names the usual caption is
          // used.
          const name = ownNames ? ownNames[stage]?.[0] : caption;
          // The welcome chat may leave several stages, of which one counts. The others stay open to choose.
          const isChosen = filterKey === lifeStageKey(user.onboardingResponses);
          // Only the stages not chosen get a click handler, so a tap on the pressed one writes
          // nothing.
          return (
            name && (
              <Button
                key={stage}
                size="small"
                aria-pressed={isChosen}
                {...(!isChosen && { variant: 'outlined', color: 'secondary', onClick: () => choose(stage) })}
              >
                {name}
              </Button>
            )
          );
        })}
      </Box>
      {alert}
    </SettingsCard>
  );
}
