/*
 * Supplies tips on values, openness, purpose, decisions, career choices and learning, again as
 * data alone. The key of an entry ties it to a module, and its topics tie it to what people search
 * for; the same topic may stand under several keys. Quotes depend on the keys as well, because
 * they are linked only to modules that have an entry in the merged table. Renaming a key here
 * therefore changes tips, articles and quotes together.
 */
import type { TipsByModule } from './TipDraft';

/**
 * Texts are placed between paragraph tags as they stand, so they should hold plain prose without
 * angle brackets. Their words are counted by splitting at single spaces, and a double space would
 * count as one more word. The first explanation doubles as the subtitle and must make sense alone:
 * 'Reversible choices deserve speed.' is shown without its period under 'Can It Be Undone?'. That
 * title has 17 characters, which gives thursday (17 % 7 = 3) and 9 votes (1 + 17 % 9). Editing a
 * title thus also changes its weekday, votes and tags.
 */
export const MEANING_TIPS: TipsByModule = {
  values: {
    topics: ['growth_purpose', 'growth_direction'],
    tips: [
      [
        'Read Your Strong Feelings',
        'Recall a moment of pride and a moment of anger. In the first a value was honored, in the second one was stepped on. Name each in a word of your own.',
        ['Strong feelings point to your values.', 'Three values are easier to live than ten.'],
        ['I will name my three main values.', 'I will ask what my next anger is protecting.'],
      ],
      [
        'Check Your Calendar',
        'Lay last week next to what you say matters most. The gap is no reason for guilt. It shows where one moved hour would make the biggest difference.',
        ['Your time shows what you put first.', 'One hour a week can close a gap.'],
        ['I will compare my week with my values.', 'I will give one hour to what I neglect.'],
      ],
      [
        'Turn a Value into a Verb',
        '"Family" is a heading. "Phone off at dinner" is something you can do tonight. For each value, find one behavior by which a stranger could tell that you hold it.',
        ['Values only exist in actions.', 'A rule made calmly helps under pressure.'],
        ['I will pick one action for one value.', 'I will let that value settle a choice today.'],
      ],
    ],
  },
  open_mind: {
    topics: ['growth_openness', 'growth_learning', 'people_conflict'],
    tips: [
      [
        'Find Two More Explanations',
        'They did not reply, so they must be annoyed. Or ill, or busy, or still thinking. Whenever you feel sure about someone’s motive, come up with two other stories that fit the facts.',
        ['Your first explanation is only a guess.', 'Feeling sure is not the same as being right.'],
        ['I will think of two other explanations.', 'I will ask instead of assuming.'],
      ],
      [
        'Argue the Other Side',
        'Try to put an opposing view so well that its holders would nod. If you cannot, you do not know yet what you disagree with.',
        ['You understand a view when you can defend it.', 'Changing your mind is a sign of learning.'],
        ['I will make the best case for another view.', 'I will ask what would change my mind.'],
      ],
      [
        'Be a Beginner Once a Week',
        'Routine makes the world look more settled than it is. Take another route, read outside your field, have lunch with someone unlike you.',
        ['New input brings new ideas.', 'Being bad at something keeps you flexible.'],
        ['I will try one new thing this week.', 'I will talk to someone outside my circle.'],
      ],
    ],
  },
  purpose: {
    topics: ['growth_purpose', 'growth_direction', 'work_career'],
    tips: [
      [
        'Follow Your Work to a Person',
        'Take a dull task and ask "so that what?" until you arrive at a human being whose day is better for it. If you can, go and meet one of them.',
        ['Meaning comes from seeing whom you help.', 'Even dull tasks end at a person.'],
        ['I will trace one task to the person it helps.', 'I will ask someone how my work helps them.'],
      ],
      [
        'Collect Meaningful Moments',
        'Do not wait for a calling. Each evening, note the moment that felt most worthwhile. After two weeks, read the list: the direction is usually there already.',
        ['Purpose is built more than found.', 'Patterns show only in writing.'],
        ['I will note my most worthwhile moment tonight.', 'I will make room for one more like it.'],
      ],
      [
        'Do a Five-Minute Favor',
        'When everything feels pointless, thinking about it seldom helps. Being useful does. Make an introduction, share what you know or carry something heavy.',
        ['Helping is the shortest way to meaning.', 'Small contributions count.'],
        ['I will do someone a small favor today.', 'I will give an hour to a cause I care about.'],
      ],
    ],
  },
  decisions: {
    topics: ['growth_direction'],
    tips: [
      [
        'Can It Be Undone?',
        'Most choices are doors that you can walk back through. Make those fast and learn from what happens. Save your slow thinking for the few that lock behind you.',
        ['Reversible choices deserve speed.', 'Trying tells you more than pondering.'],
        ['I will make one small decision right now.', 'I will test an option before I commit.'],
      ],
      [
        'Ten Days, Ten Months, Ten Years',
        'The feeling of the moment is a loud adviser. Ask how each option will look in ten days, ten months and ten years, and what you would tell a friend in your place.',
        ['Distance makes choices clearer.', 'Short discomfort often buys long relief.'],
        ['I will look at my choice from a year ahead.', 'I will write down what I would tell a friend.'],
      ],
      [
        'Set a Date',
        'An open decision charges rent every day. Write down what you still need to know, and when you will decide regardless. If the options stay close, either will do.',
        ['Not deciding is a decision too.', 'A close call means that both options are fine.'],
        ['I will set a date for my open decision.', 'I will stop reopening what I have decided.'],
      ],
    ],
  },
  career_options: {
    topics: ['work_career', 'growth_direction'],
    tips: [
      [
        'Sketch Three Futures',
        'Draw the next five years three times: the present path, what you would do if it vanished, and what you would do if money and opinions did not count. Notice which one you keep adding to.',
        ['There is more than one good life for you.', 'Options reduce the fear of choosing.'],
        ['I will sketch three versions of my future.', 'I will share them with a friend.'],
      ],
      [
        'Ask Someone Who Does It',
        'A job looks different on a Tuesday afternoon than in its description. Ask someone for twenty minutes about how they got there and what a normal day is like.',
        ['A conversation is the cheapest experiment.', 'Most people like to tell their story.'],
        ['I will ask one person about their job.', 'I will ask whom else I should meet.'],
      ],
      [
        'Try Before You Leap',
        'You do not have to resign in order to find out. Take on a side project, a short course or a task in the next department, and watch what it does to your energy.',
        ['Clarity comes from doing.', 'Small tests make big moves safer.'],
        ['I will plan one small career experiment.', 'I will give it two hours this week.'],
      ],
    ],
  },
  curiosity: {
    topics: ['growth_learning'],
    tips: [
      [
        'Close the Book',
        'Rereading feels like learning because the text gets familiar. Shut it and write down what you remember, then check. The effort of recalling is what makes it stay.',
        ['Testing yourself beats rereading.', 'Effort is a sign that it is working.'],
        ['I will quiz myself after I read.', 'I will review it again in two days.'],
      ],
      [
        'Explain It Simply',
        'Explain the idea aloud as if to a twelve-year-old. Wherever you reach for jargon or wave your hands, you have found what to study next.',
        ['Explaining reveals the gaps.', 'Simple words need deep understanding.'],
        ['I will explain one idea to someone.', 'I will look up the part where I stumble.'],
      ],
      [
        'Keep a List of Questions',
        'Facts stick to questions. Before a chapter, a lecture or a meeting, write down what you really want to know. Keep the unanswered ones for a dull afternoon.',
        ['A real question makes learning easy.', 'Others have the same simple question.'],
        ['I will write down a question before I study.', 'I will ask the question that seems too simple.'],
      ],
    ],
  },
};
