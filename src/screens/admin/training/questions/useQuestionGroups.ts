/*
 * Turns the manager's mode, its open place and its filters into groups with sections and lists of
 * lines. A main query covers given ids, an intent or the programs of the current page, and a
 * second one loads the lines of the module section that is open. The groups are computed anew at
 * each render from what both queries and the editions hold, so nothing here stores a copy that
 * could grow stale.
 */
import { stripValueVariant } from '@/core/data/catalogue/lookups';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import type { ProgramRecord } from '@/core/data/records/catalogue';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import type { Line } from '../lines/Line';
import { linesNaming, linesWithIds, moduleForms } from '../lines/lineQueries';
import type { Editions } from '../lines/useEditions';
import { useLines } from '../lines/useLines';
import {
  followedValues,
  idGroups,
  intentGroups,
  moduleLists,
  programLists,
  programPages,
  suitsStage,
} from './questionLists';

/** Without the first two, the manager shows the questions of the person's own programs. */
export interface QuestionMode {
  /** Lists these questions, by program and module. */
  searchByUtterIds?: string[];
  /** Lists the lines that follow up this intent. */
  searchByIntent?: string;
  /** Beside an intent: the classes whose lines are its responses. */
  searchUtterancesFilter?: string[];
}

/** What is open, level by level. */
export interface Place {
  /**
   * The key of the open group: a program's value or, beside an intent, the name of a group of
   * lines.
   */
  group?: string;
  section?: string;
  utteranceClass?: string;
}

/** The key of the section that belongs to no module. */
export const RESPONSE_SECTION = 'Response Questions';

/**
 * The lists are a function, so a section's lines are filed only when asked for. The program record
 * is set only when the groups are the person's own programs.
 */
export interface QuestionGroup {
  key: string;
  program?: ProgramRecord;
  sections: string[];
  lists(section: string): Map<string, Line[]>;
}

/**
 * Of eleven given ids, for example, only the first nine are queried.
 */
const MOST_IDS = 9;

/** The groups of a mode, derived from what its queries have last delivered. */
export function useQuestionGroups(
  { searchByUtterIds: ids, searchByIntent: intent, searchUtterancesFilter }: QuestionMode,
  editions: Editions,
  { place, page, stage }: { place: Place; page: number; stage: string },
) {
  const gateway = useGateway();
  const { adminPrograms } = useSessionUser();
  const { holdings } = editions;
  // An empty array of ids still counts as given: it shows no questions rather than falling back to
  // the person's programs.
  const isByProgram = !ids && !intent;
  const pages = isByProgram ? programPages(holdings.programs, adminPrograms) : [];
  // A page number that no longer exists, say after programs were removed, falls back to the first
  // page.
  const programs = pages[page] ?? pages[0] ?? [];
  const modulesOf = (program: string | undefined) =>
    holdings.modules.filter(({ category }) => category === program);

  // Returns undefined when there is nothing to ask for, so that no query is made with an empty
  // list of values.
  function mainQuery() {
    if (ids) return ids.length > 0 ? linesWithIds(gateway, ids.slice(0, MOST_IDS)) : undefined;
    if (intent) return linesNaming(gateway, 'intents', followedValues(intent));
    return programs.length > 0
      ? linesNaming(
          gateway,
          'category',
          programs.map(({ value }) => value),
        )
      : undefined;
  }

  const main = useLines(mainQuery());
  // Compared without the variant, as the section keys are. The response section matches no module,
  // so it needs no second query: its lines come with the main one.
  const module =
    isByProgram && modulesOf(place.group).find(({ value }) => stripValueVariant(value) === place.section);
  const section = useLines(
    module ? linesNaming(gateway, 'leadership', moduleForms(module.value)) : undefined,
  );
  const suiting = (lines: Line[]) => lines.filter((line) => suitsStage(line, stage));

  function groups(): QuestionGroup[] {
    const lines = suiting(main.data);
    // The modes are tested in the same order as in mainQuery, so the lines are filed by the mode
    // that loaded them.
    if (ids) {
      return idGroups(lines).map(({ program, members, modules }) => ({
        key: program,
        sections: modules,
        lists: (key) => moduleLists(members, key),
      }));
    }
    if (intent) {
      return [...intentGroups(lines, intent, searchUtterancesFilter)].map(([key, lists]) => ({
        key,
        sections: [RESPONSE_SECTION],
        // These groups have a single section, so the key is not needed.
        lists: () => lists,
      }));
    }
    return programs.map((program) => ({
      key: program.value,
      program,
      sections: [
        ...new Set(modulesOf(program.value).map(({ value }) => stripValueVariant(value))),
        RESPONSE_SECTION,
      ],
      // The module lines come from the second query, which follows the open section. For a closed
      // section this list is therefore not the full one.
      lists: (key) =>
        key === RESPONSE_SECTION
          ? programLists(lines, program.value)
          : moduleLists(suiting(section.data), key),
    }));
  }

  // Until the editions are ready the programs are unknown and the main query may not exist, so
  // their load state is reported first.
  return {
    groups: groups(),
    pageCount: pages.length,
    load: isByProgram && editions.status !== 'ready' ? editions : main,
    sectionLoad: section,
  };
}
