/** The fields of a line with their choices. Each host gives a card its title, and changes what it words otherwise. */
import Box from '@mui/material/Box';
import { optionsOf } from '@/features/editors/options';
import { LIFE_STAGE_TEXTS } from '@/screens/admin/frames/optionLists';
import { WITH_LIFE_STAGE_CHIPS } from '../chips/LifeStageChips';
import { WeekdayDots } from '../chips/WeekdayDots';

/**
 * The keys are stored in a line's `session`. The choice for any level is not among them; the
 * session field below adds it as `default`.
 */
export const CHAT_LEVEL_TEXTS = {
  first: 'First Chats',
  basic: 'Beginner Chats',
  intermediate: 'Intermediate Chats',
  advanced: 'Advanced Chats',
};

/**
 * `card` is spread last, so it can override the two settings before it. The const type parameters
 * keep literal types such as 'day_time', which a plain string would lose, so a host's card table
 * can check the names.
 */
const field = <const Name extends string, const Card extends object>(name: Name, card: Card) =>
  ({ params: [name], noLabel: true, ...card }) as const;

/**
 * A key is not always the stored name: `dayTime` is 'day_time', `lifeStages` is 'requirements',
 * `modules` is 'leadership' and `programs` is 'category'. Some entries are incomplete until a host
 * spreads them and adds the rest: `dayTime` has no editor, `session` has neither editor nor title,
 * and `modules` and `programs` have no choices. In `lifeStages`, `default` and `teenager` come
 * after the spread, so their wording wins over LIFE_STAGE_TEXTS.
 */
export const LINE_FIELDS = {
  status: field('status', { editor: 'select', selectOptions: ['inactive', 'active'], showButtons: true }),
  sentiment: field('sentiment', {
    editor: 'select',
    showButtons: true,
    emptyStage: 'Every sentiment',
    selectOptions: optionsOf({
      negative: 'negative - the mood is low',
      default: 'neutral - can be always asked',
      positive: 'positive - the mood is good',
    }),
  }),
  dayTime: field('day_time', {
    title: 'Optional: Filter Day Time',
    emptyStage: 'Any time',
    selectOptions: optionsOf({
      default: 'Any time',
      morning: 'Morning',
      noon: 'Noon',
      afternoon: 'Afternoon',
      evening: 'Evening',
      night: 'Night',
      sleep: 'Sleep time',
    }),
  }),
  day: field('day', {
    editor: 'multiSelect',
    title: 'Optional: Filter Weekday',
    emptyStage: 'Every day',
    selectAtLeastOne: true,
    selectOptions: optionsOf({
      default: 'Every day',
      weekday: 'During weekdays',
      midweek: 'Tue-Thu',
      weekend: 'Weekend only',
      monday: 'Mon',
      tuesday: 'Tue',
      wednesday: 'Wed',
      thursday: 'Thu',
      friday: 'Fri',
      saturday: 'Sat',
      sunday: 'Sun',
    }),
    // The list is undefined for a line without a weekday filter and is handed on as it is, so
    // WeekdayDots has to accept that.
    belowValue: (list: string[] | undefined) => (
      <Box sx={{ textAlign: 'right', paddingBottom: 0.5 }}>
        <WeekdayDots list={list} />
      </Box>
    ),
  }),
  lifeStages: field('requirements', {
    ...WITH_LIFE_STAGE_CHIPS,
    editor: 'multiSelect',
    title: 'Optional: User Life-stage',
    emptyStage: 'Every Life-Stage',
    selectOptions: optionsOf({
      ...LIFE_STAGE_TEXTS,
      default: 'Question for every life-stage',
      teenager: 'Teenager / K-12',
    }),
  }),
  session: field('session', {
    emptyStage: 'Every chat, from first to advanced',
    selectOptions: optionsOf({ default: 'Any (from first to advanced chats)', ...CHAT_LEVEL_TEXTS }),
  }),
  tenses: field('tenses', {
    editor: 'array',
    selectOptions: optionsOf({ default: 'anytime', past: 'past', future: 'future' }),
  }),
  persona: field('persona', { editor: 'multiSelect' }),
  intents: field('intents', { editor: 'multiSelect', sorting: true }),
  modules: field('leadership', { editor: 'multiSelect', selectPreOpen: true }),
  programs: field('category', { editor: 'multiSelect' }),
};
