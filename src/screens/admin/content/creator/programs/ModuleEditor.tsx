/*
 * Edits a single module through a table of cards. Each card names in `params` the fields of the
 * record that it changes, and the edits go to the module's own document, after which the catalogue
 * is refreshed. Two fields matter beyond this editor: `activeInOrder` filters by `active` and
 * sorts by `level`, so they decide which modules people are offered and in what order.
 */
import type { ModuleEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { hasRole, isStaff, ROLES } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { UniqueValue } from '@/screens/admin/content/catalogue/catalogueCards';
import { UNLOCK_XP_LEVELS } from '@/screens/admin/frames/optionLists';
import { PromptSupportPanel } from '@/screens/admin/training/generation/PromptSupportPanel';
import { heading } from '../headings';
import {
  articlePictureCard,
  baseModuleCard,
  definitionCard,
  ICON_COLOR_CARD,
  isBase,
  moduleOptions,
  ownIconCard,
  subtitleCard,
  TRAITS_CARD,
  titleCard,
} from './catalogueCards';
import { valueOnBase } from './newRecords';

interface Props {
  module: ModuleEntry;
  /** Of the creator's editions and of the base catalogue. */
  modules: ModuleEntry[];
}

/**
 * Fills the prompt from the module's title and short description: `Calm` and `stay cool` become
 * 'Calm and stay cool'. The empty default keeps the word "undefined" out of the prompt when there
 * is no description.
 */
const traitsPrompt = ({ text, explanationShort = '' }: ModuleEntry) =>
  `Define changes of attributes in OCEAN and PERMA-V for people who develop to '${text} and ${explanationShort}'. . Give me change of the score of the target person on a scale of 0 to 100 for each OCEAN attribute and each PERMA-V attribute. Do not repeat the prompt. Show only the score changes `;

/**
 * `modules` must hold both kinds. The sister modules are chosen from those that are not base
 * modules, the related ones from the base modules alone.
 */
export function ModuleEditor({ module, modules }: Props) {
  const gateway = useGateway();
  // The role decides twice. The fourth section is spread into the cards for staff only, while the
  // parent module card is shown to staff and coach admins. A change of the parent also recomputes
  // the module's `value` through `valueOnBase`, so the two fields have to be changed together.
  const user = useSessionUser();
  const { leadershipCategories, refresh } = useCatalogue();
  // Each module has its own folder per kind, such as `icons/` or `qualities/` followed by its qid,
  // so that pictures of different modules do not mix.
  const folder = (kind: string) => gateway.storageImages(`${kind}/${module.qid}`);

  // biome-ignore format: one line a card
  const staffCards: CardTable<ModuleEntry> = [
    heading('4. Admin Settings and Parameters'),
    { editor: 'multiSelect', title: 'Sister modules that will be used to enrich questions and learnings', params: ['sisterQualities'], labels: ['Sister Modules'], selectOptions: moduleOptions(modules.filter((other) => !isBase(other))) },
    { editor: 'multiSelect', title: '3 PERMA-V related Modules from Pool', params: ['crossQualities'], labels: ['Related Qualities from Default Pool'], selectOptions: moduleOptions(modules.filter(isBase)) },
    { ...TRAITS_CARD, dialogEnd: <PromptSupportPanel prompt={traitsPrompt(module)} /> },
    { editor: 'boolean', title: 'Active Module, Type, Premium', params: ['active', 'isOriginal', 'premium'] },
  ];

  // biome-ignore format: one line a card
  const cards: CardTable<ModuleEntry> = [
    heading('1. Module Description'),
    { editor: 'boolean', title: 'Activate Module', params: ['active'] },
    { ...titleCard('Title of Module'), titleFormat: true },
    subtitleCard(),
    definitionCard('Short description of module'),
    ICON_COLOR_CARD,
    ownIconCard('Module icon (500x500px, PNG format, transparent, max 250kb)', 'Square e.g. 500x500px, PNG format, transparent background, max. 250kb', folder('icons'), module.backgroundColor),
    { editor: 'richText', title: 'Optional: Extended description of module', params: ['extraText'], noLabel: true },
    articlePictureCard(folder('qualities')),

    heading('2. Vision/Objectives Suggestions'),
    { editor: 'list', title: '3 to 6 mid- and long-term goals from a user perspective', params: ['goalSuggestions'], labels: ['Aspirations'], noLabel: true, multiline: true, max: 160 },

    heading('3. Sorting and Access Settings'),
    { editor: 'number', title: 'Position within program in overview', params: ['level'], noLabel: true, min: 1, max: 10 },
    { editor: 'select', title: 'Optional: Required XP level to unlock Module', params: ['unlockXP'], noLabel: true, selectOptions: UNLOCK_XP_LEVELS, emptyOption: true },
    { ...baseModuleCard('The preloaded Module and Content', modules, leadershipCategories), emptyOption: true, updateExtraChange: ({ motherQuality }) => valueOnBase(module.value, motherQuality), when: isStaff(user) || hasRole(user, ROLES.COACHADMIN) },

    ...(isStaff(user) ? staffCards : []),
    <UniqueValue key="value" value={module.value} />,
  ];

  // The document is found by `qid`, not by `value`, which the parent module card can change. With
  // `refresh` as `updateState`, an edit reloads the catalogue, so that tiles and previews drawn
  // from it follow.
  return (
    <EditedRecord
      content={module}
      dbUpdateLink={documentIn(gateway.leadershipQualities(), module.qid)}
      updateState={refresh}
    >
      <EditorCards cards={cards} />
    </EditedRecord>
  );
}
