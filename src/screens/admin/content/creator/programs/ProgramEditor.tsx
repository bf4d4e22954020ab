/*
 * Builds the editing form of one program as a list of cards and hands it to `EditedRecord`,
 * together with the program's document and the catalogue's `refresh`. The cards are put together
 * anew on each render from the given program and its module count. Three questions decide what
 * appears: whether the program is a base one, whether it is still a draft that lacks something,
 * and whether the user is staff. Entries that come out as `false` stay in the list as gaps, so a
 * card can be switched off in place without disturbing the order of the sections.
 */
import Box from '@mui/material/Box';
import Typography from '@mui/material/Typography';
import type { ProgramEntry } from '@/core/data/catalogue/entries';
import { useCatalogue } from '@/core/data/catalogue/useCatalogue';
import { documentIn } from '@/core/data/gateway/database';
import { useGateway } from '@/core/data/gateway/GatewayContext';
import { isStaff } from '@/core/data/session/roles';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import { UniqueValue } from '@/screens/admin/content/catalogue/catalogueCards';
import { PROGRAM_PILLARS } from '@/screens/admin/frames/optionLists';
import { widePictureCard } from '@/screens/admin/frames/record/sharedCards';
import { heading, Warning } from '../headings';
import {
  articlePictureCard,
  definitionCard,
  ICON_COLOR_CARD,
  isBase,
  ownIconCard,
  subtitleCard,
  TRAITS_CARD,
  titleCard,
} from './catalogueCards';
import { lacksOf } from './lacksOf';

/**
 * In the order of the three `params` of the goal card, so the second label belongs to
 * `answerQuestionInterest`. Moving a label without its field would put a wrong caption on stored
 * text.
 */
const GOAL_LABELS = [
  'Long-term Vision (e.g. "Change the world for...")',
  'Mid-term Objective (e.g. "Become a leader who...")',
  '3-month Goal (e.g. "Practice communication skills by...")',
];

/**
 * In the order of the five `params` of the coach card, from `coach_name` to `coach_contact_url`;
 * both lists have to change together.
 */
const COACH_LABELS = [
  'Coach/Organization',
  'Title/Value Proposition',
  'Email Address',
  'Website Name',
  'Website URL',
];

// biome-ignore format: one line a card
const STAFF_CARDS: CardTable<ProgramEntry> = [
  heading('4. Admin Settings and Parameters'),
  TRAITS_CARD,
  { editor: 'select', title: 'Mother Program / Pillar', params: ['motherCategory'], selectOptions: PROGRAM_PILLARS },
  { editor: 'text', title: 'Initial Quality', params: ['initialLevelQuality'], max: 60 },
  { editor: 'boolean', title: 'Active Module, Premium', params: ['active', 'premium'] },
];

/**
 * `moduleCount` comes from the caller, because the program's own record is not what `lacksOf`
 * counts modules from.
 */
export function ProgramEditor({ program, moduleCount }: { program: ProgramEntry; moduleCount: number }) {
  const gateway = useGateway();
  const user = useSessionUser();
  // Each program has its own folder under each kind: for the `cid` "p1" the coach picture goes to
  // "coaches/p1" and the icon to "icons/p1".
  const folder = (kind: string) => gateway.storageImages(`${kind}/${program.cid}`);
  // Only a stored `true` counts as active, so a program without the field is a draft as well. A
  // base program is never a draft, and so gets neither the activation switch nor the checklist
  // here.
  const isDraft = !isBase(program) && program.active !== true;
  // For a draft, an empty list brings the switch "Activate the Program" and a filled one brings
  // the checklist in its place, so the two never show together.
  const lacks = lacksOf(program, moduleCount);

  // biome-ignore format: one line a card
  const coachCards: CardTable<ProgramEntry> = [
    heading('3. Coach/Organization Description'),
    { editor: 'text', title: 'Name of Coach and Title', params: ['coach_name', 'coach_title', 'coach_email', 'coach_contact', 'coach_contact_url'], labels: COACH_LABELS },
    { editor: 'richText', title: 'Extended Information about Coach/Organization', params: ['coach_text'], noLabel: true },
    widePictureCard('Image of Coach/Organization 800x400 px', 'coach_url', folder('coaches')),
  ];

  // biome-ignore format: one line a card
  const cards: CardTable<ProgramEntry> = [
    heading('1. Program Description'),
    { editor: 'boolean', title: 'Activate the Program', params: ['active'], when: isDraft && lacks.length === 0 },
    isDraft && lacks.length > 0 && <Checklist key="lacks" lacks={lacks} />,
    titleCard('Title of program'),
    subtitleCard(),
    definitionCard('Short description of program'),
    ICON_COLOR_CARD,
    ownIconCard('Program icon (500x500px PNG transparent)', 'Square format, PNG file, max. 250kb, transparent background', folder('icons'), program.backgroundColor),
    articlePictureCard(folder('categories')),
    { editor: 'richText', title: 'Optional: Extended description of program', params: ['extraText'], noLabel: true },

    heading('2. Reference Goal Description'),
    { editor: 'text', title: 'Describe a universal reference description of the goals achieved through the program from a user perspective', params: ['answerQuestionIssueLongTerm', 'answerQuestionInterest', 'answerQuestionIssueShortTerm'], labels: GOAL_LABELS, max: 160 },

    ...(isBase(program) ? [] : coachCards),
    ...(isStaff(user) ? STAFF_CARDS : []),
    <UniqueValue key="value" value={program.value} />,
  ];

  // `useCatalogue` is called inside the props, which works because this is the only return. An
  // early return above it would change the order of hooks between renders.
  return (
    <EditedRecord
      content={program}
      dbUpdateLink={documentIn(gateway.leadershipCategories(), program.cid)}
      updateState={useCatalogue().refresh}
    >
      <EditorCards cards={cards} />
    </EditedRecord>
  );
}

/**
 * The task texts serve as React keys, so no two tasks from `lacksOf` may read the same.
 */
function Checklist({ lacks }: { lacks: string[] }) {
  return (
    <Box sx={{ marginBlock: 1.5 }}>
      <Typography sx={{ fontWeight: 700 }}>To activate this program:</Typography>
      {lacks.map((task) => (
        <Warning key={task}>☐ {task}</Warning>
      ))}
    </Box>
  );
}
