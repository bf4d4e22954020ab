import { picture } from '../picture';
import { publicProgram } from './publicProgram';

/** The standard program, then those that are listed under it. */
export const POSITIVITY = [
  publicProgram({
    value: 'confidence',
    text: 'Positivity',
    explanationShort: 'See what is going well',
    definition:
      'Your mind keeps a careful list of what went wrong. Learn to keep the other list too, to be on your own side, and to act before you feel ready.',
    backgroundColor: '#C4760A',
    personalityTraitsTarget: { pP: 90, E: 50, O: 25, A: 25, N: 10 },
    answerQuestionIssueShortTerm: 'Notice one good thing every day, even on the hard ones.',
    answerQuestionInterest: 'Meet challenges with more confidence and less self-doubt.',
    answerQuestionIssueLongTerm: 'I trust myself and look forward to most of my days.',
    modules: [
      {
        value: 'gratitude',
        text: 'Gratitude',
        explanationShort: 'Notice the good things',
        definition:
          'A good coffee, a colleague who helped, a train that was on time. Naming small things precisely teaches your attention where else to look.',
        categories: ['bounce_back', 'sleep_well'],
        sisterQualities: ['optimism', 'self_compassion', 'trust'],
        goalSuggestions: [
          'End each day by naming three things that went well.',
          'Thank one person a week, and say exactly what for.',
          'Enjoy what I have while I work for more.',
        ],
      },
      {
        value: 'self_compassion',
        text: 'Self-Compassion',
        explanationShort: 'Be on your own side',
        definition:
          'You would never talk to a friend the way you talk to yourself after a mistake. Practice being honest and kind in the same sentence.',
        categories: ['inner_critic', 'bounce_back', 'get_started'],
        sisterQualities: ['gratitude', 'calm', 'courage'],
        goalSuggestions: [
          'Treat my mistakes as I would treat those of a friend.',
          'Let good enough be enough on small tasks.',
          'Ask for help before I am worn out.',
        ],
      },
      {
        value: 'optimism',
        text: 'Optimism',
        explanationShort: 'Look for the next move',
        definition:
          'Optimism is not pretending that all is well. It is seeing a problem at its true size and finding the part of it that you can change.',
        categories: ['bounce_back', 'job_search'],
        sisterQualities: ['gratitude', 'persistence', 'open_mind'],
        goalSuggestions: [
          'Look for one thing I can influence in every problem.',
          'Start the day with something to look forward to.',
          'Check my worries against the facts.',
        ],
      },
      {
        value: 'courage',
        text: 'Courage',
        explanationShort: 'Act before you feel ready',
        definition:
          'Confidence usually arrives after the first step. Pick things that scare you a little, do them, and collect the evidence that you can.',
        asCategory: true,
        categories: ['inner_critic', 'stage_ready', 'hard_talks'],
        sisterQualities: ['self_compassion', 'clear_message', 'decisions'],
        goalSuggestions: [
          'Do one thing a week that I have been avoiding.',
          'Speak up in the first ten minutes of a meeting.',
          'Say yes to a task that is a size too big.',
        ],
      },
    ],
  }),
  publicProgram({
    value: 'inner_critic',
    text: 'Quiet the Inner Critic',
    explanationShort: 'Doubt less, dare more',
    definition:
      'That voice means to protect you, but it exaggerates. Learn to hear it, check its claims and answer in a voice of your own.',
    motherCategory: 'confidence',
    premium: true,
    backgroundColor: '#B5651D',
    personalityTraitsTarget: { pP: 75, E: 50, N: 10 },
    answerQuestionIssueShortTerm: 'Catch harsh self-talk and answer it fairly.',
    answerQuestionInterest: 'Stop letting self-doubt make my decisions.',
    answerQuestionIssueLongTerm: 'I know my worth, also on days when things go wrong.',
    modules: [
      {
        value: 'self_talk',
        text: 'Self-Talk',
        explanationShort: 'Change the commentary',
        definition:
          'Write down what your critic says, word for word. On paper, "always" and "never" rarely survive a second look.',
        sisterQualities: ['self_compassion', 'courage', 'optimism'],
        goalSuggestions: [
          'Replace one harsh thought a day with a fair one.',
          'Accept praise with a simple thank you.',
          'Keep a list of things I have handled well.',
        ],
        icon: picture('icon-inner_critic'),
      },
    ],
  }),
  publicProgram({
    value: 'bounce_back',
    text: 'Bounce Back',
    explanationShort: 'Recover from setbacks',
    definition:
      'A rejection, a failed project, a plan that fell apart. Give the disappointment its moment, take the lesson and find your feet again.',
    motherCategory: 'confidence',
    premium: false,
    backgroundColor: '#A8780B',
    personalityTraitsTarget: { pP: 75, pA: 50, N: 10 },
    answerQuestionIssueShortTerm: 'Get back on my feet after a recent disappointment.',
    answerQuestionInterest: 'Recover faster when things go wrong.',
    answerQuestionIssueLongTerm: 'I handle what life brings and grow through it.',
    modules: [
      {
        value: 'setbacks',
        text: 'Setbacks',
        explanationShort: 'Keep the lesson',
        definition:
          'Separate what happened from what you fear it says about you. Then choose one thing to do differently next time.',
        sisterQualities: ['optimism', 'self_compassion', 'persistence'],
        goalSuggestions: [
          'Take one lesson from each setback and let the rest go.',
          'Talk to someone within a day of bad news.',
          'Try again at something I gave up on.',
        ],
        icon: picture('icon-bounce_back'),
      },
    ],
  }),
];
