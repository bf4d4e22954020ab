/*
 * Renders three parts of the team settings: the default reminders, the team's place in an
 * organisation with its brand code, and the role for new members. Each hands a table of cards to
 * `EditorCards`, where `params` names the field that a card edits and `when` decides whether it
 * shows. The tables that depend on the team or the signed-in coach are built during render, so
 * their conditions follow both. The choices themselves mostly come from helpers such as
 * `competitionOptions` and `roleOptions`.
 */
import Typography from '@mui/material/Typography';
import { useState } from 'react';
import { createObjectId } from '@/core/data/createObjectId';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isDocumentId } from '@/core/data/isDocumentId';
import { useDocument } from '@/core/data/live/useDocument';
import type { GroupRecord } from '@/core/data/records/group';
import { hasRole, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { countsAsFilled } from '@/core/data/storedText';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { optionsOf } from '@/features/editors/options';
import { BOTH_CHANNELS, DAYS_CARD, hasFixedDays, TIMES_CARD } from '../reminderCards';
import { isManager, type Team } from '../teams/coachTeams';
import { BRAND_CODE_FIELD, brandCodeOptions, COMPETITION_CARD } from '../teams/teamCards';
import { useCoachTeams } from '../teams/useCoachTeams';
import { Help } from '../texts';
import { Advanced } from './Advanced';
import { competitionOptions, roleOptions } from './teamOptions';

/**
 * This table needs neither team nor coach and so is built once. The condition for the times is
 * therefore handed over as a function, since there is no team here to test it on.
 */
const REMINDER_CARDS: CardTable<GroupRecord> = [
  {
    ...BOTH_CHANNELS,
    title: 'Email & Mobile Reminder Frequency:',
    selectOptions: optionsOf({
      daily: '2 times a day',
      casually: '4 times a week',
      fixed: '2 scheduled messages a week',
      weekly: '2 random messages a week',
      inactive: 'inactive',
    }),
  },
  DAYS_CARD,
  { ...TIMES_CARD, when: hasFixedDays },
];

export function MemberReminders() {
  return (
    <>
      <Help>The reminder frequency defines default number of reminders per week.</Help>
      <Help>Info: If a user has a mobile phone installed, NO EMAILS will be sent!</Help>
      <EditorCards cards={REMINDER_CARDS} />
    </>
  );
}

/** Whether the team has no brand's code, or one that is no brand's, such as a mistyped one. */
function useLacksBrand({ programCode }: Team) {
  // Hooks must run on every render, so a code that can't be a document's id leads to an undefined
  // query instead of a skipped call.
  const gateway = useGateway();
  const brand = useDocument(isDocumentId(programCode) ? gateway.signupCodeByName(programCode) : undefined);
  // A lookup that is still loading or has failed counts as "has a brand", so the free text field
  // doesn't open on a mere guess. No code gives true at once; a well-formed one gives true only
  // when the lookup is ready and found nothing.
  return !isDocumentId(programCode) || (brand.status === 'ready' && !brand.data);
}

/**
 * The competition card needs a manager, a team outside a partner program and a `parentGroup`,
 * because the id of a new competition begins with that name.
 */
export function TeamOrganisation({ team }: { team: Team }) {
  const coach = useSessionUser();
  const { organisations, competitionIds } = useCoachTeams().data;
  // `createObjectId` is passed, not called, so it runs for the first render only. With a new id on
  // each render, a new competition that was just chosen would no longer match the option on offer.
  const [newCompetition] = useState(createObjectId);
  const lacksBrand = useLacksBrand(team);
  // Shared by both brand cards, which edit the same field. The select appears when the coach has a
  // code that differs from the team's. The text field is for staff, and for a COACHADMIN only
  // while the team's code leads to no brand.
  const brandCode = { ...BRAND_CODE_FIELD, access: !team.partnerProgram };

  // biome-ignore format: one card a line
  const cards: CardTable<GroupRecord> = [
    { editor: 'text', title: 'Name of Team (Only Internal):', params: ['title'], labels: ['Name'] },
    <Help key="sorting">Sort your teams and coach codes into organizations (max. 10 teams per organization)!</Help>,
    { editor: 'select', title: 'Name of Organization (Only Internal):', params: ['parentGroup'], labels: ['Identifier to organize teams and clients'],
      selectOptions: organisations.map(({ name }) => name), addNewOption: true, max: 30 },
    !team.partnerProgram && isManager(coach) && Boolean(team.parentGroup) && (
      <Advanced key="competition">
        <Help><b>Advanced:</b> If you want the teams within the group to compete against each other.</Help>
        <EditorCards<GroupRecord> cards={[{ ...COMPETITION_CARD, selectOptions: competitionOptions(team, competitionIds, newCompetition) }]} />
      </Advanced>
    ),
    { editor: 'select', title: 'Add White Label Page (Code)', ...brandCode, selectOptions: brandCodeOptions(coach, team),
      when: countsAsFilled(coach.programCode) && coach.programCode !== team.programCode },
    { editor: 'text', title: 'Assigned White Label Page (Code)', ...brandCode, emptyOption: true,
      when: isStaff(coach) || (hasRole(coach, 'COACHADMIN') && lacksBrand) },
  ];

  return (
    <>
      <Typography>
        <b>{team.id}</b>&nbsp;(Code cannot be changed)
      </Typography>
      <EditorCards cards={cards} />
    </>
  );
}

export function MemberAccess({ team }: { team: Team }) {
  const coach = useSessionUser();
  // The card edits an array, `roles`, but holds it to exactly one item. The list is computed first
  // because its length also decides whether the card appears.
  const roles = roleOptions(team, coach);

  // biome-ignore format: one card a line
  const cards: CardTable<GroupRecord> = [
    { editor: 'array', title: 'Roles:', params: ['roles'], labels: ['User role'], selectOptions: roles, when: roles.length > 0,
      firstItemMandatory: true, maxNumberOfItems: 1, noLabel: team.partnerProgram || isManager(coach) },
  ];

  return (
    <>
      {hasRole(coach, 'REMOTECOACH') && (
        <Help>
          To be able to read the dialogues of a client and to be able to reply and send alerts, the user must
          have the COACHEE role assigned.
        </Help>
      )}
      <EditorCards cards={cards} />
    </>
  );
}
