/*
 * Edits the settings that a team hands to its new members: vision, preloaded module, pools and
 * profile. Most cards write to fields of the team. The exception is FurtherModules, which writes
 * to the record of the chosen module itself. What a coach sees depends on his role, and the rarer
 * settings wait behind the Advanced switch until the team has a program pool.
 */
import { useBrand } from '@/core/data/brand/useBrand';
import { findByValue, lookupValueField } from '@/core/data/catalogue/lookups';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { arrayRemove, arrayUnion, documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { useDocument } from '@/core/data/live/useDocument';
import type { GroupRecord } from '@/core/data/records/group';
import { isAdmin, isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { Loaded } from '@/core/widgets/status/Loaded';
import { ChangeModuleSetting } from '@/features/editors/choices/ChangeModuleSetting';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { HIDE_PUBLIC_CARD, HIDING_HELP, POOLS_CARD, POOLS_HELP } from '../plan/planCards';
import { withProgram } from '../plan/planOptions';
import { isManager, type Team } from '../teams/coachTeams';
import { Help, Warning } from '../texts';
import { Advanced } from './Advanced';
import { SHOWS_AT_ONCE } from './followBrand';
import {
  lifeStageOptions,
  poolsOf,
  teamModuleChoices,
  teamPoolOptions,
  teamProgramOptions,
  withPoolFlags,
} from './teamOptions';

/** The plan with which somebody starts who signs up with the team's code. */
export function MemberDefaults({ team }: { team: Team }) {
  // The cards are rebuilt on each render from the team, so a newly chosen module or pool changes
  // the cards that depend on it right away. Entries that come out false or undefined are allowed
  // in the list and stand for no card.
  const coach = useSessionUser();
  const brand = useBrand();
  const catalogue = useCatalogue();
  const programs = catalogue.leadershipCategories;
  // Gates three things together: the help on pools, the card for them and the whole advanced part.
  const setsPools = isStaff(coach) || isManager(coach);
  // Undefined while the team has no module or the catalogue doesn't know it; then the further
  // modules are left out, since there is no record to write to.
  const module = findByValue(catalogue.leadershipQualities, team.currentLeadershipQuality);
  // Stricter than the right to edit the team, because the further modules are stored with the
  // module and so count for every team that preloads it. Other than staff, a coach needs the
  // module's program among his adminPrograms, and nobody gets these editors for a module of the
  // public edition.
  const isOwnModule =
    module &&
    module.program !== PUBLIC_EDITION &&
    (isStaff(coach) || coach.adminPrograms?.includes(module.program));

  // biome-ignore format: one card a line
  const cards: CardTable<GroupRecord> = [
    { editor: 'text', title: "The 'default' Vision & Call To Action of the team:", params: ['achievementGoal', 'ctaText'], emptyOption: true,
      labels: ['Vision', 'Call To Action'], infoText: ['Default Goal after sign-up of user', 'Initial reminder notification text'] },
    { editor: 'module', title: 'Preloaded Module for NEW user:', params: ['currentLeadershipQuality'], labels: ['Module'],
      ...teamModuleChoices(catalogue, team, team.currentLeadershipQuality), updateExtraChange: withProgram },
    isOwnModule && <FurtherModules key="further" team={team} moduleId={module.qid} />,
    { editor: 'select', title: 'Default Program:', params: ['currentCategory'], labels: ['Program'], when: isAdmin(coach),
      selectOptions: teamProgramOptions(programs, team) },
    setsPools && <Help key="pools">{POOLS_HELP} e.g. Velmo basic public content (People, Priority,...) is defined as 'Velmo default programs'.</Help>,
    { ...POOLS_CARD, when: setsPools, selectOptions: teamPoolOptions(programs, coach.programs, brand),
      selectOptionsStickyFilters: [lookupValueField(programs, team.currentCategory, 'program')], updateExtraChange: withPoolFlags, ...SHOWS_AT_ONCE },
    { editor: 'multiSelect', title: "The 'default' User-Profile of the team:", params: ['onboardingResponses'], labels: ['Profile'],
      selectOptions: lifeStageOptions(brand), selectAtLeastOne: true, selectMaxOne: true },
  ];

  // A missing and an empty list of programs are treated alike: both lead to the warning instead of
  // the advanced cards.
  return (
    <>
      <Help>
        The following parameters define the initial configuration of a NEW user, who is signing up with your
        coach-code.
      </Help>
      <Help>Info: Every registered user can receive individual settings after registration.</Help>
      <EditorCards cards={cards} />
      {setsPools && (
        <Advanced>
          {team.programs?.length ? (
            <EditorCards cards={advancedCards(team)} />
          ) : (
            <Warning>You have to choose a program pool!</Warning>
          )}
        </Advanced>
      )}
    </>
  );
}

/**
 * Called only when the team has at least one program.
 */
function advancedCards(team: Team): CardTable<GroupRecord> {
  // A team without the public pool may hide its content. One that has the pool gets the switch
  // only while the flag is set, so that it can still be turned off.
  const mayHide = !poolsOf(team).includes(PUBLIC_EDITION) || team.hidePublicContent;

  // biome-ignore format: one card a line
  return [
    mayHide && <Help key="hiding">Public content is related to the default program pools by Velmo. {HIDING_HELP}</Help>,
    { ...HIDE_PUBLIC_CARD, when: mayHide, labels: ['Public content hidden'], infoText: ['Users can explore Public Content during the AI chats'] },
    { editor: 'boolean', title: 'Built-in New User-Onboarding', params: ['onboardingRequired'], labels: ['New User Onboarding (Future Vision) Required'],
      infoText: ['The default Velmo onboarding for first time users leading them to a selection of the Public Content'] },
    { editor: 'list', title: 'Optional: Default Article Bookmarks', params: ['contentBookmarked'], labels: ['Initial Article IDs'],
      dialogEnd: <Help>The ID of an article is its "Unique ID value", which its editor shows under "Content Admin".</Help> },
  ];
}

/**
 * Counts the modules after the first, so the titles run from "2. Module:" to "6. Module:".
 */
const FURTHER_SLOTS = 5;

/** The modules that come with the team's first. They lie in that module's record, which the catalogue may hold stale. */
function FurtherModules({ team, moduleId }: { team: Team; moduleId: string }) {
  const catalogue = useCatalogue();
  // The one reference serves for reading and for writing, so the editors show the record that they
  // change and not the catalogue's copy.
  const reference = documentIn(useGateway().leadershipQualities(), moduleId);
  const module = useDocument(reference);
  // An empty list, also while nothing has arrived, still gives one blank editor to start with.
  const list = module.data?.sisterQualities ?? [];

  // One blank entry follows the filled ones as long as there is room: [a, b] gives three editors,
  // and five entries give five with no blank. A change takes one of three ways. Clearing b passes
  // only b to arrayRemove, filling the blank passes only the new module to arrayUnion, and turning
  // b into c writes the full list [a, c]. toSpliced copies, so the list from the live record is
  // not altered. After a removal the later entries move up, because a slot is only a position
  // here.
  return (
    <Loaded inline live={module} what="The further modules">
      {[...list, ''].slice(0, FURTHER_SLOTS).map((entry, slot) => (
        // The editor sees one entry, and what it writes in the entry's place is the whole list.
        <ChangeModuleSetting<{ sisterQualities: string | string[] }>
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its position
          key={slot}
          title={`${slot + 2}. Module:`}
          params={['sisterQualities']}
          labels={['Module']}
          emptyOption
          {...teamModuleChoices(catalogue, team, entry)}
          content={{ sisterQualities: entry }}
          dbUpdateLink={reference}
          updateExtraChange={({ sisterQualities: chosen }) => ({
            sisterQualities: !chosen
              ? arrayRemove(entry)
              : entry
                ? list.toSpliced(slot, 1, String(chosen))
                : arrayUnion(chosen),
          })}
          updateState={catalogue.refresh}
        />
      ))}
    </Loaded>
  );
}
