/** The cards that several kinds of record have. A table checks each one's fields against its own record. */
import type { ReactNode } from 'react';
import type { ImageFolder } from '@/core/data/gateway/createGateway';
import type { Options } from '@/features/editors/options';
import { cellText } from '../list/cellText';
import {
  AI_LABEL_GROUPS,
  LIFE_STAGE_REQUIREMENTS,
  TRAIT_TARGET_KEYS,
  TRAIT_TARGET_OPTIONS,
} from '../optionLists';

/**
 * `as const` keeps 'author' a literal type here and in the cards below. With a plain string, a
 * table could not check the field against its record.
 */
export const AUTHOR_CARD = { editor: 'list', title: 'Internal author', params: ['author'] } as const;

export const TITLES_CARD = {
  editor: 'text',
  title: 'Basic Text Settings',
  params: ['title', 'subtitle'],
  titleFormat: true,
  max: 60,
} as const;

export const SOURCES_CARD = {
  editor: 'text',
  title: 'Sources and external link',
  params: ['source', 'sourceUrl'],
} as const;

export const RICH_TEXT_CARD = {
  editor: 'richText',
  title: 'Edit Rich Text (external tool)',
  params: ['text'],
} as const;

export const COLOR_CARD = {
  editor: 'color',
  title: 'Color Theme',
  params: ['backgroundColor'],
  noLabel: true,
} as const;

export const VIDEO_CARD = {
  editor: 'text',
  title: 'Youtube Video Code (e.g. a1B2c3D4e5F)',
  params: ['youtubeId'],
  labels: ['Only youtubeId code!'],
  youTubeFormat: true,
} as const;

/**
 * Without editions the select has nothing to offer, but the card still stands.
 */
export const editionCard = (editions: readonly string[] = [], title = 'Original program') =>
  ({ editor: 'select', title, params: ['program'], selectOptions: editions }) as const;

/**
 * The choices come from the caller, while the field is fixed: every table that uses this card
 * edits `leadership_category`.
 */
export const programCard = (programs: Options<string>) =>
  ({
    editor: 'select',
    title: 'Leadership category/topic (priority/balance/...)',
    params: ['leadership_category'],
    selectOptions: programs,
  }) as const;

export const modulesCard = (modules: Options<string>) =>
  ({
    editor: 'array',
    title: 'Assigned dev. areas / skills / qualities',
    params: ['leadership_quality'],
    selectOptions: modules,
  }) as const;

/**
 * Only the title varies from one kind of record to another. The choices are the staff wording of
 * the life stages, not the creator's.
 */
export const lifeStagesCard = (title: string) =>
  ({
    editor: 'multiSelect',
    title,
    params: ['requirements'],
    selectOptions: LIFE_STAGE_REQUIREMENTS,
  }) as const;

/**
 * The field is a map from trait to level, so the card takes two lists: `mapOptions` names the keys
 * and `selectOptions` the values each key can have. A high target for openness is { O: 75 }.
 */
export const traitTargetCard = (title: string, label: string) =>
  ({
    editor: 'map',
    title,
    params: ['personalityTraitsTarget'],
    labels: [label],
    mapOptions: TRAIT_TARGET_KEYS,
    selectOptions: TRAIT_TARGET_OPTIONS,
  }) as const;

/**
 * The type parameter keeps the field name literal although it arrives as an argument, so a
 * misspelt field still fails in the table that uses the card.
 */
export const pictureCard = <Field extends string>(title: string, field: Field, folder: ImageFolder) =>
  ({ editor: 'image', title, params: [field], uploadDatabase: folder }) as const;

/** For icons and the like: the file must be smaller. */
export const smallPictureCard = <Field extends string>(title: string, field: Field, folder: ImageFolder) =>
  ({ ...pictureCard(title, field, folder), previewImageSize: true }) as const;

/**
 * The 600 stands twice, once as the value of `imgMinWidth` and once in the words shown to staff.
 * Change both together.
 */
export const widePictureCard = <Field extends string>(title: string, field: Field, folder: ImageFolder) =>
  ({
    ...pictureCard(title, field, folder),
    noLabel: true,
    imgFormat: 'rectangle',
    imgMinWidth: 600,
    imgDef: '16:9 format, min 600px width, JPG or GIF, max. 700kb',
  }) as const;

/**
 * `groupFilter` hands over the words by which the long list can be narrowed; the labels themselves
 * come from the caller.
 */
export const aiLabelChoiceCard = (title: string, labels: Options<string>) =>
  ({
    editor: 'multiSelect',
    title,
    params: ['utteranceClass'],
    noLabel: true,
    selectOptions: labels,
    groupFilter: AI_LABEL_GROUPS,
  }) as const;

/** Labels are ticked where the tagger has proposed several, and typed otherwise. */
export function aiLabelsCard(
  record: { utteranceDescriptions?: { utter?: string[]; response?: string[] } },
  besideOption?: (label: string) => ReactNode,
) {
  // A record that has no descriptions at all gets an empty object here, and so falls through to
  // the typed list.
  const { utter, response } = record.utteranceDescriptions ?? {};
  // A single proposal leaves nothing to choose between, so it gets the typed list like none at
  // all. The array check comes first because a stored field need not hold what its type says.
  if (!Array.isArray(utter) || utter.length < 2) {
    return { editor: 'list', title: 'Manage AI labels', params: ['utteranceClass'], noLabel: true } as const;
  }
  // Label and response belong together by position. With utter ['utter_a', 'utter_b'] and response
  // ['Hi'], the second option keeps its value 'utter_b' and gets an empty text.
  const proposals = utter.map((value, position) => ({
    value: cellText(value),
    text: cellText(response?.[position]),
  }));
  // Both this card and the typed one edit `utteranceClass`, so a record can change from one to the
  // other without moving its labels.
  return { ...aiLabelChoiceCard('Add AI labels', proposals), besideOption };
}
