/** What staff have added to the intents since they were first written. */
import type { Intent } from '@cloud/agents/parser/createParser';
import { daysAgo } from '../daysAgo';

/** By the path of their intents: a sentence about the topic, its program and its modules. */
export const TOPIC_NOTES: Record<string, Pick<Intent, 'intentText' | 'category' | 'qualities'>> = {
  work_focus: { intentText: 'Staying with one task.', category: 'priority', qualities: ['focus'] },
  work_workload: { intentText: 'Having a lot to do.', category: 'priority', qualities: ['prioritizing'] },
  growth_habits: { intentText: 'Doing something regularly.', category: 'priority', qualities: ['habits'] },
  growth_direction: {
    intentText: 'Knowing where to go.',
    category: 'clarity',
    qualities: ['values', 'purpose'],
  },
  mind_stress: { intentText: 'Being under pressure.', category: 'balance', qualities: ['calm'] },
  mind_confidence: { intentText: 'Trusting oneself.', category: 'confidence', qualities: ['courage'] },
  health_sleep: { intentText: 'Getting enough sleep.', category: 'balance', qualities: ['recovery'] },
  people_team: { intentText: 'Working with others.', category: 'people', qualities: ['feedback', 'trust'] },
};

/** By the intent's name. */
export const INTENT_TRAINING: Record<string, Partial<Intent>> = {
  inform_failurereason_work_focus: {
    guide: 'For a reason why attention was lost. A bare complaint belongs to the challenge of this topic.',
    examplesPast: ['I lost my concentration after every call', 'Yesterday the noise distracted me badly'],
    responsesPast: ['That stretch is behind you. It shows what your attention needs.'],
    examplesFuture: ['I am afraid the interruptions will ruin tomorrow'],
    responsesFuture: ['You see it coming, so you can guard an hour against it.'],
    examplesAuto: ['The interruptions were terrible all morning', 'I love the quiet before nine', 'noise'],
    examplesLow: ['My mind kept wandering and it was frustrating'],
    examplesFalse: ['I had too many meetings in a row'],
    accuracy: { examples: '0.83', examplesPast: '0.90', examplesFuture: '0.56', updatedAt: daysAgo(9) },
    clean: false,
  },
  inform_accomplishment_work_focus: {
    guide: 'For attention that held. The person tells what came of it.',
    examplesPast: ['I managed a whole morning without distractions'],
    responsesPast: ['Remember what made that possible.'],
    accuracy: { examples: '1.00', examplesPast: '1.00', updatedAt: daysAgo(4) },
    clean: true,
  },
  inform_failurereason_health_sleep: {
    guide: 'For too little rest and what it does to the day. Illness belongs to "Health".',
    examplesPast: ['Last week I was exhausted from short nights'],
    responsesPast: ['A run of short nights takes a while to wear off.'],
    examplesAuto: ['I am so tired that I cannot think', 'My back hurts when I get up'],
    examplesFalse: ['I went to bed early for once'],
    accuracy: { examples: '0.92', updatedAt: daysAgo(12) },
    clean: false,
  },
  inform_intention_health_sleep: {
    guide: 'For a plan that names a time or a step.',
    examplesFuture: ['Next week I will keep a fixed bedtime'],
    responsesFuture: ['A week is long enough to feel the difference.'],
    accuracy: { examples: '1.00', examplesFuture: '1.00', updatedAt: daysAgo(2) },
    clean: true,
  },
  inform_challenge_mind_stress: {
    guide: 'For a few words of strain. The coach asks what is behind them.',
    examplesAuto: ['so much pressure', 'on edge'],
    examplesLow: ['wound up'],
    accuracy: { examples: '0.75', updatedAt: daysAgo(20) },
    clean: true,
  },
};
