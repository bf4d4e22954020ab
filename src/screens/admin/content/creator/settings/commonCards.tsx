/** The cards that the settings of a quote and of an article share. */
import Typography from '@mui/material/Typography';
import type { ContentRecord } from '@/core/data/records/content';
import { isAdmin } from '@/core/data/session/roles';
import { asText } from '@/core/data/storedText';
import type { CardTable } from '@/features/editors/EditorCards';
import { help } from '../headings';
import type { Form } from './Form';

export type Cards = CardTable<ContentRecord>;

/** Spread into a card whose edits do not make their writer an author. */
export const UNMARKED = { updateExtraChange: undefined };

// biome-ignore format: one line a card
export const visibilityCards = ({ user, item }: Form, title: string, isOffered = true): Cards => [
  { editor: 'boolean', title, params: ['active'], labels: ['Active in the app'], when: isOffered },
  { editor: 'boolean', title: 'Public', params: ['public'], labels: ['Can be found by people outside the program'], when: isAdmin(user) || item.public === true },
];

export const commitmentsHelp = (name: string) =>
  help(
    `${name} are proposals with which the end user defines a follow-up. All of them are shown only with the flag "Grammar, summaries and actions checked & approved".`,
  );

// biome-ignore format: one line a card
export const modulesCards = ({ item, places }: Form, title: string): Cards => [
  { editor: 'multiSelect', title, params: ['leadership_quality'], noLabel: true, selectOptions: places.modules, selectPreOpen: true },
  Boolean(item.topicTitle) && <Typography key="origin">Original Module: <b>{asText(item.topicTitle)}</b></Typography>,
];
