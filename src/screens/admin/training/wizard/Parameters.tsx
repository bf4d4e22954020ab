/*
 * Shows the cards that set the module, the reach and the filters of a question draft. The draft
 * comes in as a prop, and each change leaves through `onChange` as a partial draft, so no state is
 * kept here. The user's `adminContent` and the lead switch decide whether a base module is asked
 * for. The filters and the caller's action follow once a module is chosen, or at once for a user
 * who serves all modules.
 */
import Box from '@mui/material/Box';
import Switch from '@mui/material/Switch';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { ALL_PUBLIC } from '@/core/data/catalogue/publicEdition';
import { useSessionUser } from '@/core/data/session/useSessionUser';
import { EditedRecord } from '@/features/editors/EditedRecord';
import { type CardTable, EditorCards } from '@/features/editors/EditorCards';
import type { Option } from '@/features/editors/options';
import { WITH_CHAT_LEVEL_CHIPS } from '../lines/chips/ChatLevelChips';
import { LINE_FIELDS } from '../lines/editing/lineFields';
import type { Editions } from '../lines/useEditions';
import type { QuestionDraft } from './questionWrites';
import { isQuestionClass } from './topicChoices';

interface Props {
  draft: QuestionDraft;
  onChange(fields: Partial<QuestionDraft>): void;
  editions: Editions;
  /** By which the modules can be narrowed. */
  programs: Option<string>[];
  /** Follows the filters. */
  action: ReactNode;
}

/** Where a question is asked, and of whom. Nothing is written here. */
export function Parameters({ draft, onChange, editions: { pickers, holdings }, programs, action }: Props) {
  // A user without the list counts as one who does not serve all modules, and so has to name a
  // base module.
  const { adminContent = [] } = useSessionUser();
  const servesAllModules = adminContent.includes('default') || adminContent.includes(ALL_PUBLIC);
  const { isLead = false, isSpecific = false } = draft;
  // A lead question asks for a base module even from a user who serves all. `hasFilters` does not
  // look at `isLead`, so that user sees the filters and the action before choosing one.
  const needsModule = isLead || !servesAllModules;
  const hasFilters = servesAllModules || Boolean(draft.module);

  // Shared by two cards that both set `module`. Their `when` conditions exclude each other through
  // `needsModule`, so one module chooser at most is shown.
  const chooser = {
    editor: 'module',
    title: 'Choose a Module',
    params: ['module'],
    selectOptions: pickers.modules,
    selectOptionsFilter: programs,
    leadershipQualities: holdings.modules,
    leadershipCategories: holdings.programs,
  } as const;
  // The text for the switch turned off comes first. Both pairs describe the same field,
  // `isSpecific`; just the wording depends on `needsModule`.
  const [wide, narrow] = needsModule
    ? ['Allow Response to other Modules', 'Base Module Only']
    : ['Response to Any Module', 'Specific Module Only'];

  // biome-ignore format: one line a card
  const cards: CardTable<QuestionDraft> = [
    isQuestionClass(draft.questionSentiment)
      ? <Either key="kind" off="Response Question" on="Lead Question" isOn={isLead} onChange={(isLead) => onChange({ isLead })} />
      : <Typography key="kind">Training Data</Typography>,
    { ...chooser, labels: ['Base Module'], when: needsModule },
    <Either key="reach" off={wide} on={narrow} isOn={isSpecific} onChange={(isSpecific) => onChange({ isSpecific })} />,
    { ...chooser, labels: ['Specific Module'], when: isSpecific && !needsModule },
    { ...LINE_FIELDS.sentiment, title: "Optional: User's Mood (negative, neutral, positive)", emptyStage: 'Any mood', when: hasFilters },
    { ...LINE_FIELDS.lifeStages, when: hasFilters },
    { ...LINE_FIELDS.session, ...WITH_CHAT_LEVEL_CHIPS, editor: 'multiSelect', title: 'Optional: User Chat Session Level', when: hasFilters },
  ];

  return (
    <EditedRecord content={draft} updateState={(change) => onChange(change as Partial<QuestionDraft>)}>
      <EditorCards cards={cards} />
      {hasFilters && action}
    </EditedRecord>
  );
}

function Either(props: { off: string; on: string; isOn: boolean; onChange(isOn: boolean): void }) {
  // Both texts stay visible and the valid one is bold. The switch itself is labelled with the `on`
  // text alone, so that "checked" has one clear meaning for a screen reader.
  const side = (text: string, isChosen: boolean) => (
    <Typography variant="body2" sx={{ fontWeight: isChosen ? 700 : undefined }}>
      {text}
    </Typography>
  );
  return (
    <Box sx={{ display: 'flex', alignItems: 'center' }}>
      {side(props.off, !props.isOn)}
      <Switch
        checked={props.isOn}
        onChange={(_, isOn) => props.onChange(isOn)}
        slotProps={{ input: { 'aria-label': props.on } }}
      />
      {side(props.on, props.isOn)}
    </Box>
  );
}
