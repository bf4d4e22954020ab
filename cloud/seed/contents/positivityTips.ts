/*
 * Provides tips on gratitude, self-kindness, optimism, courage, inner talk and setbacks, in the
 * same tuple form as its sibling collections. The data does nothing by itself: contents.ts merges
 * it, matches the keys with modules and derives dates, votes, weekdays and search words from the
 * texts and their order. Three tips per module fit that derivation, which places them 90, 60 and
 * 30 days in the past.
 */
import type { TipsByModule } from './TipDraft';

/**
 * Topics are written as area_subject, and the split at the underscore makes both halves
 * searchable. Gratitude yields mind, gratitude, outlook, people and family, with mind kept once.
 * Several entries share mind_confidence, so the first tip of each carries the same classes for it
 * and they compete in one search; the strongest tip belongs in first place. As a third tip,
 * 'Imagine It Gone' gets no classes and no general mark. Its 15 characters and index 2 give
 * thursday (17 % 7 = 3) and 7 votes (1 + 15 % 9).
 */
export const POSITIVITY_TIPS: TipsByModule = {
  gratitude: {
    topics: ['mind_gratitude', 'mind_outlook', 'people_family'],
    tips: [
      [
        'Three Good Things',
        'Before bed, write down three things that went well and why they did. Be exact: not "my friends" but "Lena called just to ask how it went". After a week you will catch yourself collecting them during the day.',
        ['Attention goes where you train it to go.', 'Small and specific beats big and vague.'],
        ['I will write down three good things tonight.', 'I will note why each good thing happened.'],
      ],
      [
        'Say Thanks Out Loud',
        'Most gratitude stays in our heads, where it helps only one person. Tell someone what they did and what it changed for you. It feels awkward for five seconds and is remembered for years.',
        ['People underestimate how much a thank you means.', 'Naming the effect makes thanks believable.'],
        ['I will thank one person and say what for.', 'I will write to someone who once helped me.'],
      ],
      [
        'Imagine It Gone',
        'We stop seeing what is always there. Pick a person or a comfort in your life and picture the chain of accidents by which you might never have had it. Then come back to the fact that you do.',
        ['What we get used to becomes invisible.', 'Picturing an absence renews appreciation.'],
        [
          'I will picture my week without one thing I rely on.',
          'I will enjoy one ordinary thing slowly today.',
        ],
      ],
    ],
  },
  self_compassion: {
    topics: ['mind_kindness', 'mind_confidence', 'mind_outlook'],
    tips: [
      [
        'Talk to Yourself Like a Friend',
        'After a mistake, write what you would say to a good friend who had made it. Then read it as addressed to you. It will be just as honest as your usual commentary, and far more useful.',
        ['Kindness and honesty fit into one sentence.', 'People who forgive themselves try again sooner.'],
        ['I will answer my next mistake as a friend would.', 'I will write myself three kind lines tonight.'],
      ],
      [
        'Decide What Good Enough Is',
        'Perfectionism has no finish line unless you draw one. Before you begin, say what the task needs in order to do its job, and how long it deserves. When you get there, stop.',
        ['Not every task deserves your best.', 'A standard set beforehand is easier to keep.'],
        ['I will define good enough before I start.', 'I will send one thing without a last check.'],
      ],
      [
        'You Are Not the Only One',
        'Struggling feels like a private defect because other people hide theirs as well as you do. Name what you feel, remind yourself that it is part of being human, and ask what you need right now.',
        ['Hard moments are something all people share.', 'A named feeling is easier to carry.'],
        ['I will name my feeling when it gets hard.', 'I will tell one person how I really am.'],
      ],
    ],
  },
  optimism: {
    topics: ['mind_outlook', 'mind_stress'],
    tips: [
      [
        'Find the Part You Can Change',
        'Draw a line down a page. On the left goes all that you cannot influence about a problem, on the right all that you can. The right side is seldom empty, and it is the only one that needs you.',
        ['Almost every problem has a part that is yours.', 'Acting shrinks worry faster than thinking.'],
        ['I will list what I can influence in one problem.', 'I will act on one item of that list.'],
      ],
      [
        'Worst, Best, Most Likely',
        'A worried mind shows only one film. Write down the worst outcome, then an absurdly good one, then the most likely. Plan for the third.',
        ['The worst case is rarely the likely one.', 'A forecast can be checked against facts.'],
        ['I will write three outcomes for one worry.', 'I will check an old worry against what happened.'],
      ],
      [
        'Plan Something to Look Forward To',
        'Anticipation is half of any pleasure, and it is free. Put one small good thing into every day and one larger into every week, early enough that you can enjoy waiting for it.',
        ['Looking forward lifts the days before.', 'Pleasant things need a place in the calendar too.'],
        ['I will plan one small treat for tomorrow.', 'I will set a date for something I enjoy.'],
      ],
    ],
  },
  courage: {
    topics: ['mind_confidence'],
    tips: [
      [
        'Build a Ladder',
        'Take what scares you and break it into five rungs, from slightly uneasy to the real thing. Stay on each until it gets a little boring. Fear learns from experience, not from argument.',
        ['Confidence comes after the step, not before.', 'Small doses of fear make it smaller.'],
        ['I will do one slightly scary thing today.', 'I will write five steps toward what I avoid.'],
      ],
      [
        'Speak in the First Ten Minutes',
        'The longer you stay silent in a room, the bigger your first sentence seems to have to be. Say something early, even a question. The second time is easy.',
        ['Waiting raises the bar for speaking.', 'A question counts as a contribution.'],
        ['I will say something early in my next meeting.', 'I will prepare one question in advance.'],
      ],
      [
        'Count the Cost of Not Doing It',
        'We study the risks of acting in great detail and treat staying put as free. Write down where you will be in a year if nothing changes, and how you would repair things if you tried and failed.',
        ['Doing nothing has a price as well.', 'Most failures can be repaired.'],
        ['I will write down what waiting costs me.', 'I will make a plan for the worst case.'],
      ],
    ],
  },
  self_talk: {
    topics: ['mind_kindness', 'mind_confidence'],
    tips: [
      [
        'Get It on Paper',
        'Write your critic’s sentence down word for word. Underline each "always", "never" and "everyone". Then rewrite it so that it would hold up in front of a fair judge.',
        ['Harsh thoughts rarely survive being written down.', 'Fair is more convincing than positive.'],
        ['I will write down one harsh thought.', 'I will rewrite it so that it is fair.'],
      ],
      [
        'Give the Voice a Name',
        '"I am useless" is a verdict. "There goes the Inspector again" is an observation. A name puts a step between you and the thought, and in that step you can choose.',
        ['A thought is an event, not a fact.', 'Distance works better than arguing.'],
        ['I will give my inner critic a name.', 'I will thank it and carry on anyway.'],
      ],
      [
        'Keep an Evidence File',
        'Doubt has a short memory for what went well. Keep one note with kind words you received and things you handled. Read it before the moments in which you usually shrink.',
        ['Doubt forgets your record, so write it down.', 'Accepting praise is a skill.'],
        ['I will start a list of things I handled well.', 'I will answer praise with a plain thank you.'],
      ],
    ],
  },
  setbacks: {
    topics: ['mind_setbacks', 'mind_outlook', 'work_career'],
    tips: [
      [
        'Facts First, Story Second',
        '"They chose someone else" is a fact. "I will never be good enough" is a story. Write both down separately. The fact may hurt, but it is the story that keeps you on the floor.',
        ['A setback is an event, not an identity.', 'The story hurts more than the fact.'],
        ['I will separate the facts from my story.', 'I will tell a friend just what happened.'],
      ],
      [
        'Take One Lesson',
        'Going over a failure again and again feels like learning, but is not. Give it fifteen minutes: what was in your hands, what was not, and what one thing will you do differently? Then close the notebook.',
        ['One lesson is enough for one failure.', 'Brooding is not the same as learning.'],
        ['I will give my setback a 15-minute review.', 'I will change one thing in my next attempt.'],
      ],
      [
        'Keep the Basics Going',
        'After bad news, the first things to go are the ones that would help: sleep, meals, daylight, company. Do not try to bounce back yet. Just keep those four, and the bounce will come.',
        ['Routines carry you when motivation cannot.', 'Recovery is quicker in company.'],
        ['I will keep my usual routine today.', 'I will call someone who is good for me.'],
      ],
    ],
  },
};
