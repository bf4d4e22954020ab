/*
 * Turns the settings of a line into small icons that carry a name for tooltips and screen readers.
 * One helper draws them, and a condition that fails leaves no gap, since React renders nothing for
 * false. The cards take the main group and the button mark, while the table reuses the two
 * sentiment marks. In the main group, membership of the default set outranks the warning about
 * several modules, so those two do not appear together.
 */
import EveningIcon from '@mui/icons-material/DarkModeOutlined';
import ScopeIcon from '@mui/icons-material/LayersOutlined';
import MorningIcon from '@mui/icons-material/LightModeOutlined';
import FollowUpIcon from '@mui/icons-material/PsychologyOutlined';
import NegativeIcon from '@mui/icons-material/SentimentDissatisfied';
import PositiveIcon from '@mui/icons-material/SentimentSatisfiedAlt';
import ButtonsIcon from '@mui/icons-material/SmartButton';
import WarningIcon from '@mui/icons-material/WarningAmber';
import type SvgIcon from '@mui/material/SvgIcon';
import { LEVEL_ICONS } from '../chips/ChatLevelChips';
import { type LineFields, valuesOf } from '../Line';

function Mark({ Icon, name, color = 'mutedText' }: { Icon: typeof SvgIcon; name: string; color?: string }) {
  return <Icon titleAccess={name} fontSize="small" sx={{ color, verticalAlign: 'middle' }} />;
}

/**
 * Kept as a finished element, which React lets stand in several places at once, so table rows can
 * share it.
 */
export const POSITIVE_MARK = (
  <Mark Icon={PositiveIcon} name="Only for positive sentiment" color="successText" />
);
export const NEGATIVE_MARK = (
  <Mark Icon={NegativeIcon} name="Only for negative sentiment" color="warningText" />
);

export function ButtonsMark({ line }: { line: LineFields }) {
  // Without Boolean, an empty button list would put the digit 0 on the card, because React prints
  // numbers.
  return (
    Boolean(line.template?.buttons?.length) && (
      <Mark Icon={ButtonsIcon} name="Response options available" color="accentText" />
    )
  );
}

export function LineMarks({ line }: { line: LineFields }) {
  // The defaults cover missing fields, so includes and length work on a line that has none of
  // these lists.
  const { agent = [], session = [], leadership = [], category = [], template, sentiment } = line;
  return (
    <>
      {agent.includes('reflection') && <Mark Icon={EveningIcon} name="Used for evening reflection" />}
      {agent.includes('priming') && <Mark Icon={MorningIcon} name="Used for morning mindset" />}
      {template && !template.attachment?.explanation && (
        <Mark Icon={WarningIcon} name="Explanation is missing" color="errorText" />
      )}
      {sentiment === 'positive' && POSITIVE_MARK}
      {sentiment === 'negative' && NEGATIVE_MARK}
      {session.includes('basic') && <Mark Icon={LEVEL_ICONS.basic} name="Simple question" />}
      {session.includes('intermediate') && (
        <Mark Icon={LEVEL_ICONS.intermediate} name="Intermediate question" />
      )}
      {session.includes('advanced') && <Mark Icon={LEVEL_ICONS.advanced} name="Difficult question" />}
      {valuesOf(line).includes('default') ? (
        <Mark Icon={ScopeIcon} name="Part of the default / fall back set" color="paperText" />
      ) : (
        (leadership.length > 1 || category.length > 1) && (
          <Mark Icon={ScopeIcon} name="Multiple modules assigned" color="warningText" />
        )
      )}
    </>
  );
}

/** Red where the parser was unsure what the question is about. */
export function FollowUpMark({ line: { intents = [], nlu } }: { line: LineFields }) {
  // A missing accuracy counts as sure: undefined gives the accent colour, 0.79 gives red, and
  // exactly 0.8 the accent again. Testing against undefined keeps an accuracy of 0 on the red
  // side.
  const color = nlu?.topicAcc !== undefined && nlu.topicAcc < 0.8 ? 'errorText' : 'accentText';
  return (
    intents.length > 0 && <Mark Icon={FollowUpIcon} name="Follow-up Intents are assigned" color={color} />
  );
}
