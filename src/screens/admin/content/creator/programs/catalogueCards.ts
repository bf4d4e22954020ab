/** What the creator's editors of programs and modules, and the dialogs that add them, share. */
import type { ModuleEntry, ProgramEntry } from '@/core/data/catalogue/entries';
import { PUBLIC_EDITION } from '@/core/data/catalogue/publicEdition';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import { PROGRAM_PILLARS } from '@/screens/admin/frames/optionLists';
import {
  COLOR_CARD,
  smallPictureCard,
  traitTargetCard,
  widePictureCard,
} from '@/screens/admin/frames/record/sharedCards';

/**
 * `as const` keeps literals such as 'text' from widening to `string`, so the result can fit a card
 * table that tells cards apart by `editor`.
 */
export const titleCard = (title: string) =>
  ({ editor: 'text', title, params: ['text'], labels: ['Title'], noLabel: true, max: 30 }) as const;

/**
 * Edits `explanationShort`, the same field from which `buildKey` takes the last part of a new
 * record's key.
 */
export const subtitleCard = (title = 'Sub-Title / Value Proposition') =>
  ({
    editor: 'text',
    title,
    params: ['explanationShort'],
    labels: ['Sub-Title'],
    noLabel: true,
    titleFormat: true,
    max: 60,
  }) as const;

export const definitionCard = (title: string) =>
  ({
    editor: 'text',
    title,
    params: ['definition'],
    labels: ['Description'],
    noLabel: true,
    multiline: true,
    max: 300,
  }) as const;

/**
 * The title stands after the spread so that it replaces the one of `COLOR_CARD`.
 */
export const ICON_COLOR_CARD = { ...COLOR_CARD, title: 'Icon background-color' } as const;

/**
 * The shared card is spread first, so the limits listed after it win over its own.
 * `backgroundColor` may be undefined, as for a program with no colour chosen.
 */
export const ownIconCard = (title: string, imgDef: string, folder: ImageFolder, backgroundColor?: string) =>
  ({
    ...smallPictureCard(title, 'icon', folder),
    noLabel: true,
    imgDef,
    imgExtensionList: ['.png'],
    imgFormat: 'square',
    imgMinWidth: 80,
    backgroundColor,
  }) as const;

/**
 * Always edits the field `url`, the one `lacksOf` checks for a theme image; only the folder
 * differs between callers.
 */
export const articlePictureCard = (folder: ImageFolder) =>
  widePictureCard('Standard image for articles (800x400px JPG/GIF)', 'url', folder);

export const TRAITS_CARD = traitTargetCard(
  'Complement Big5 Ocean personality traits positively. (1x high-contribution, 1x medium-contribution, 3x low-contribution)',
  'Big 5, OCEAN',
);

/**
 * Takes anything with a `program` field, so it serves programs and modules alike and can be passed
 * straight to `filter`.
 */
export const isBase = ({ program }: { program: string }) => program === PUBLIC_EDITION;

/**
 * The category goes in front of the text: "people" and "Listening" give "(people) Listening", and
 * an empty category gives "(Undefined) Listening".
 */
export const moduleOptions = (modules: ModuleEntry[]) =>
  modules.map(({ value, category, text }) => ({
    value,
    text: `(${category || 'Undefined'}) ${text}`,
    isUncut: true,
  }));

/**
 * The choice is stored in `motherQuality`. Options and `leadershipQualities` come from the same
 * filtered list, so each option has its module at hand; `programs` is passed on unfiltered.
 */
export function baseModuleCard(title: string, modules: ModuleEntry[], programs: ProgramEntry[]) {
  const baseModules = modules.filter(isBase);
  return {
    editor: 'module',
    title,
    params: ['motherQuality'],
    selectOptions: moduleOptions(baseModules),
    selectOptionsFilter: PROGRAM_PILLARS,
    leadershipQualities: baseModules,
    leadershipCategories: programs,
  } as const;
}
