import { add, arrayUnion, get, list, merge, update, where } from '../operations';
import { allowed, type Family, refused } from '../Row';

const assess = (fields: object) => merge('insights/ulla/assessments/vision', fields);
const earn = (points: number) => add('insightsEngagement', { userId: 'ulla', points, type: 'chat' });
const pointsOf = (uid: string) => list('insightsEngagement', where('userId', '==', uid));
const keepJournal = (week: string) =>
  merge(`insightsWords/ulla/archive/${week}`, { messages: arrayUnion({ message: 'Yes' }) });
const wordLists = (...categories: string[]) =>
  list('insightsWordsFilter', where('leadership_category', 'in', categories), where('active', '==', true));
const storeWords = (id: string, category: string) =>
  merge(`insightsWordsFilter/${id}`, { leadership_category: category, active: true });

export const INSIGHTS: Family = {
  name: 'insights',
  documents: {
    'insights/ulla': { sessions: 1 },
    'insightsEngagement/earned': { userId: 'vera', points: 1 },
    'insightsWords/ulla/archive/2024-05-04': { category: 'weeklyJournal' },
    'insightsWordsFilter/default': { leadership_category: 'default', active: true },
    'insightsWordsFilter/xtravera': { leadership_category: 'xtravera', active: true },
  },
  rows: [
    allowed('ulla', 'reads her insights', get('insights/ulla')),
    refused('vera', "reads Ulla's insights", get('insights/ulla')),
    refused('ulla', 'writes her insights', update('insights/ulla', { sessions: 2 })),
    allowed('ulla', 'stores her vision', assess({ userId: 'ulla', comment: 'Calm' })),
    refused('ulla', "stores her vision in Vera's name", assess({ userId: 'vera' })),
    refused('vera', "stores a vision among Ulla's", assess({ userId: 'vera' })),

    allowed('ulla', 'earns a point', earn(1)),
    allowed('ulla', 'earns three points', earn(3)),
    refused('ulla', 'earns fifty points', earn(50)),
    refused('vera', 'earns a point for Ulla', earn(1)),
    allowed('vera', 'lists the points that she has earned', pointsOf('vera')),
    refused('ulla', "lists Vera's points", pointsOf('vera')),
    refused('ulla', "lists everybody's points", list('insightsEngagement')),
    refused('vera', 'raises points that she has earned', update('insightsEngagement/earned', { points: 3 })),

    allowed('ulla', 'begins a weekly journal', keepJournal('2024-05-11')),
    allowed('ulla', 'adds to her weekly journal', keepJournal('2024-05-04')),
    refused('vera', "adds to Ulla's weekly journal", keepJournal('2024-05-04')),

    allowed('ulla', 'reads the shared word lists and her own', wordLists('default', 'people', 'xtraulla')),
    refused('ulla', "reads Vera's word list with them", wordLists('default', 'people', 'xtravera')),
    refused('ulla', "reads Vera's word list by its id", get('insightsWordsFilter/xtravera')),
    refused('visitor', 'reads the shared word list', wordLists('default')),
    allowed('ulla', 'begins her word list', storeWords('xtraulla', 'xtraulla')),
    allowed('vera', 'changes her word list', storeWords('xtravera', 'xtravera')),
    refused('ulla', 'passes her word list off as shared', storeWords('xtraulla', 'default')),
    refused('ulla', 'writes the shared word list', storeWords('default', 'default')),
    refused('ulla', 'takes the shared word list for herself', storeWords('default', 'xtraulla')),
  ],
};
