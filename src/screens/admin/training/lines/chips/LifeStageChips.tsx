import AnyIcon from '@mui/icons-material/AllInclusive';
import TeenagerIcon from '@mui/icons-material/Backpack';
import ExecutiveIcon from '@mui/icons-material/Business';
import SeekerIcon from '@mui/icons-material/PersonSearch';
import StudentIcon from '@mui/icons-material/School';
import ProfessionalIcon from '@mui/icons-material/Work';
import { type Chip, ChipRow, type ChipsProps } from './ChipRow';
import { toggleLifeStage } from './filterLists';

// biome-ignore format: one line a chip
const CHIPS: Chip[] = [
  { key: 'default', Icon: AnyIcon, color: 'successText', litText: 'Any life stage', offText: 'Only Selected' },
  { key: 'teenager', Icon: TeenagerIcon, litText: 'Good for K-12', offText: 'Not for K-12' },
  { key: 'student', Icon: StudentIcon, litText: 'Good for Higher Education Students', offText: 'Not for Higher Education Student' },
  { key: 'seeker', Icon: SeekerIcon, litText: 'Good for Job-Seeker/Available', offText: 'Not for Job-Seeker/Available' },
  { key: 'professional', Icon: ProfessionalIcon, litText: 'Good for Professionals', offText: 'Not for Professionals' },
  { key: 'executive', Icon: ExecutiveIcon, litText: 'Good for Executive/Leaders/Entrepreneur', offText: 'Not for Executive/Leaders/Entrepreneur' },
];

/** The `requirements` of a line, an article or a program. */
export function LifeStageChips(props: ChipsProps) {
  return <ChipRow {...props} chips={CHIPS} toggle={toggleLifeStage} />;
}

/** Spread into a multi-select card on `requirements`: the chips take the place of its edit button. */
export const WITH_LIFE_STAGE_CHIPS = {
  hideEditButton: true,
  belowValue: (list: ChipsProps['list'], save: ChipsProps['onChange']) => (
    <LifeStageChips list={list} onChange={save} />
  ),
};
