import { examplesOf, type Parser } from '../parser/createParser';
import { keywordsOf } from '../parser/words';
import { inTurn, rewordings } from './rewordings';
import { synonymsOf } from './synonyms';

/** By the words with which a prompt asks for them: the class of the examples, and sentences with a gap. */
const KINDS = [
  {
    asked: 'describe a failure',
    sentiment: 'inform_negative_long',
    frames: `I struggled with my _ | I failed to make room for my _ | I did not pay enough heed to my _
      I was frustrated about my _ | I could not get a grip on my _ | I felt stuck with my _ | I forgot about my _`,
    endings: [' today.', ' this week.', ' once again.'],
  },
  {
    asked: 'give a definition',
    sentiment: 'inform_neutral_long',
    frames: `It takes practice to understand _ | A lot depends on _ | Small choices add up to _
      The day is shaped by _ | There is more than one side to _ | It takes time to see what drives _
      The people around us have a part in _`,
    endings: [', as I see it.', ', in my experience.', ', I have noticed.'],
  },
  {
    asked: 'give a commitment',
    sentiment: 'inform_intention_long',
    frames: `I will make time for my _ | I want to work on my _ | I am going to take one step for my _
      I plan to talk to someone about my _ | I will write down what I need for my _ | I will look after my _
      I intend to spend ten minutes on my _`,
    endings: [' today.', ' this week.', ' tomorrow morning.'],
  },
  {
    asked: 'accomplishment',
    sentiment: 'inform_positive_long',
    frames: `I did well with my _ | I am proud of my _ | I managed to make time for my _ | I felt good about my _
      I was happy with my _ | I achieved a lot for my _ | I did better with my _`,
    endings: [' today.', ' this week.', ' lately.'],
  },
  {
    asked: 'ask a question',
    sentiment: 'question',
    frames: `How can I work on my _ | What can I do about my _ | Where should I begin with my _
      Why do I keep thinking about my _ | Who could I talk to about my _ | How do I make time for my _
      What should I change about my _`,
    endings: ['?', ' this week?', ' from now on?'],
  },
];

const ANY_KIND = {
  sentiment: undefined,
  frames: `It is about my _ | Mostly my _ | I am thinking of my _ | It has to do with my _ | Probably my _
    What comes to mind is my _ | I would say my _`,
  endings: ['.', ' today.', ' at the moment.'],
};

/** What a prompt for an intent's examples asks for. */
export interface ExampleWish {
  /** The words that say which kind of example. */
  task: string;
  title: string;
  /** A sentence about the intent. */
  gist: string;
  count: number;
}

/** Sentences with the title in them, then as many that do without it, as far as other words are known for it. */
export function examplesAbout({ task, title, gist, count }: ExampleWish, parse: Parser): string[] {
  const { sentiment, frames, endings } = KINDS.find(({ asked }) => task.includes(asked)) ?? ANY_KIND;
  const word = title.toLowerCase();
  const sentences = endings.flatMap((ending) => frames.split(/\s*[|\n]\s*/).map((frame) => frame + ending));
  const about = (subject: string, first = 0) =>
    [...sentences.slice(first), ...sentences.slice(0, first)].map((each) => each.replace('_', () => subject));

  const { topic, candidates } = parse(`${title} ${gist}`);
  const stored = candidates
    .filter(({ intent }) => topic && intent.intent.endsWith(`_${topic}`) && intent.sentiment === sentiment)
    .flatMap(({ intent }) => examplesOf(intent).flatMap(rewordings));
  const otherWords = [word, ...keywordsOf(word)].flatMap(synonymsOf);
  const others = inTurn([stored, ...otherWords.map((other, index) => about(other, index + 1))]);
  const replaced = new Set(others.filter((sentence) => !sentence.toLowerCase().includes(word)));
  return [...about(word).slice(0, count), ...[...replaced].slice(0, count)];
}
