/*
 * Lets a coach edit what a client may open and what his plan holds. EditedRecord takes the
 * client's record and the place to write it, and the cards inside describe just the fields, so a
 * new card needs no write code of its own. Options come from the catalogue, narrowed by the
 * coach's pools for the program access and by the client's pools for the modules. Changing the
 * pools therefore also changes which modules can be chosen further down.
 */
import VisionIcon from '@mui/icons-material/Explore';
import PoolsIcon from '@mui/icons-material/LibraryBooks';
import PlanIcon from '@mui/icons-material/Route';
import StageIcon from '@mui/icons-material/Work';
import Box from '@mui/material/Box';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { Person, UserRecord } from '@/core/data/records/user';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { SLOT_FIELDS } from '@/core/data/user/planFields';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, type EditorCard, EditorCards } from '@/features/editors/EditorCards';
import { LifeStageSetting } from '@/features/profile/LifeStageSetting';
import { ClientHeading } from '../clients/ClientHeading';
import { COLUMN } from '../layout';
import { Section } from '../Section';
import { Help, Strong, Warning } from '../texts';
import { HIDE_PUBLIC_CARD, HIDING_HELP, POOLS_CARD, POOLS_HELP, VISION_CARD } from './planCards';
import { maySetPools, moduleChoices, poolOptions, withProgram } from './planOptions';

/** A client's pools, modules, life stage and vision. The host follows the record, and gives the frame. */
export function ClientProgramEditor({ user }: { user: Person }) {
  // Needed for maySetPools, which weighs the coach against the client: the pools can be out of
  // reach while the other sections stay open for editing.
  const coach = useSessionUser();

  return (
    <EditedRecord<UserRecord> content={user} dbUpdateLink={useGateway().user(user.uid)}>
      <Box sx={COLUMN}>
        <ClientHeading user={user} />
        <Section Icon={PoolsIcon} title="Program Access:">
          <Strong>Program Pools</Strong>
          {maySetPools(coach, user) ? <Pools user={user} /> : <Warning>No access on this account!</Warning>}
        </Section>
        <Section
          Icon={PlanIcon}
          title="Personal Coaching Plan:"
          hint="Modify the personal development (Influences the AI chat)."
        >
          <Strong>Personal Coaching Plan</Strong>
          <Modules user={user} />
        </Section>
        <Section
          Icon={StageIcon}
          title="Life/Career Stage:"
          hint="Define the life/career stage (Influences the AI chat)."
        >
          <LifeStageSetting user={user} coachAccount />
        </Section>
        <Section
          Icon={VisionIcon}
          title="Vision/North Star Goal:"
          hint="Velmo will ask about the 'North Star Goal / Personal or Professional Vision' once in a while."
        >
          <EditorCards<UserRecord> cards={[VISION_CARD]} />
        </Section>
      </Box>
    </EditedRecord>
  );
}

/**
 * Offers the pools of the signed-in coach, not those of the client, and below them the switch that
 * hides public content.
 */
function Pools({ user }: { user: Person }) {
  const options = poolOptions(useCatalogue().leadershipCategories, useSessionUser().programs);
  // A record without programs counts as having the public pool, but an empty list does not:
  // undefined gives true, [] gives false.
  const hasPublicPool = user.programs?.includes(PUBLIC_EDITION) ?? true;

  return (
    <>
      <EditorCards<UserRecord> cards={[{ ...POOLS_CARD, selectOptions: options }]} />
      <Help>
        {POOLS_HELP} e.g. Velmo basic public content (People, Priority,...) is defined as 'default'.
      </Help>
      {/* Beside the public pool its content can't be hidden, but a flag that is set can be cleared. */}
      {(!hasPublicPool || user.hidePublicContent) && (
        <>
          <Help>
            {hasPublicPool
              ? 'You can hide public content if you want your client to focus exclusively on articles from the premium content pools!'
              : `Public content is related to the default program pools by Velmo - ${HIDING_HELP}`}
          </Help>
          <EditorCards<UserRecord>
            cards={[{ ...HIDE_PUBLIC_CARD, labels: ['Check to hide public content'] }]}
          />
        </>
      )}
    </>
  );
}

/**
 * The first module has a field of its own and is the only one whose card also writes the category,
 * through withProgram. The further slots are cut to five, which makes "Module 6" the highest
 * label.
 */
const MAIN_MODULE = 'currentLeadershipQuality';
const FURTHER_SLOTS = SLOT_FIELDS.slice(0, 5);

/** Each editor writes its own slot, so a removal leaves a gap. */
function Modules({ user }: { user: Person }) {
  // The choices are the same for all slots, so they are built once and spread into each card. They
  // include modules that the plan holds but the catalogue no longer finds; without those entries a
  // filled slot would have no matching option.
  const choices = { editor: 'module', ...moduleChoices(useCatalogue(), user) } as const;

  // A further slot shows if it is filled or if the one before it is. For index 0 the lookup at -1
  // gives undefined, so the main module stands in as predecessor. With only Module 1 filled, an
  // empty Module 2 shows and Module 3 stays away. If Module 2 is then cleared while Module 3 is
  // filled, both remain visible, so the gap can be filled again.
  const cards: CardTable<UserRecord> = [
    {
      ...choices,
      title: 'Choose a Module',
      params: [MAIN_MODULE],
      labels: ['Module 1'],
      updateExtraChange: withProgram,
    },
    ...FURTHER_SLOTS.map(
      (slot, index): EditorCard<UserRecord> => ({
        ...choices,
        title: `Choose additional Module ${index + 2} (optional)`,
        params: [slot],
        labels: [`Module ${index + 2}`],
        emptyOption: true,
        when: Boolean(user[slot] || user[FURTHER_SLOTS[index - 1] ?? MAIN_MODULE]),
      }),
    ),
  ];
  return <EditorCards cards={cards} />;
}
