/*
 * Supplies the chat levels to the generic chip row: icons, wording, any colour of their own, and
 * the rule by which a click changes the list. Without onChange the row shows plain icons, and with
 * it the chips become buttons. The numbered icons also mark a question's difficulty on the cards.
 */
import AnyIcon from '@mui/icons-material/AllInclusive';
import AdvancedIcon from '@mui/icons-material/Looks3';
import BasicIcon from '@mui/icons-material/LooksOne';
import IntermediateIcon from '@mui/icons-material/LooksTwo';
import FirstIcon from '@mui/icons-material/Star';
import { type Chip, ChipRow, type ChipsProps } from './ChipRow';
import { toggleChatLevel } from './filterLists';

export const LEVEL_ICONS = { basic: BasicIcon, intermediate: IntermediateIcon, advanced: AdvancedIcon };

// biome-ignore format: one line a chip
const CHIPS: Chip[] = [
  { key: 'default', Icon: AnyIcon, color: 'successText', litText: 'Any chat session', offText: 'Only Selected' },
  { key: 'first', Icon: FirstIcon, color: 'themeAlertOrange', isExplicit: true, litText: 'First chat/onboarding', offText: 'Not priority for first chat' },
  { key: 'basic', Icon: BasicIcon, litText: 'Beginner Chats', offText: 'No Beginner Chats' },
  { key: 'intermediate', Icon: IntermediateIcon, litText: 'After a few chats', offText: 'No intermediate chatters' },
  { key: 'advanced', Icon: AdvancedIcon, litText: 'For advanced chatters', offText: 'Not for advanced chatters' },
];

/** The `session` of a line. */
export function ChatLevelChips(props: ChipsProps) {
  // Chips and toggle follow the spread, so props cannot replace them. From ['default'], a click on
  // the lit 'basic' chip yields intermediate and advanced.
  return <ChipRow {...props} chips={CHIPS} toggle={toggleChatLevel} />;
}

/** Spread into a multi-select card on `session`. */
export const WITH_CHAT_LEVEL_CHIPS = {
  belowValue: (list: ChipsProps['list'], save: ChipsProps['onChange']) => (
    <ChatLevelChips list={list} onChange={save} />
  ),
};
