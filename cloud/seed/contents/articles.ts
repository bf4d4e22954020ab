import type { Plain } from '@cloud/core/Reader';
import type { ContentRecord } from '@/core/data/records/content';
import { MEDIA_PATH, picture } from '../picture';

export interface Article extends Plain<ContentRecord> {
  module: string;
  title: string;
  text: string;
}

const p = (text: string) => `<p>${text}</p>`;
const h = (text: string) => `<h3>${text}</h3>`;
const items = (lines: string[]) => lines.map((line) => `<li>${line}</li>`).join('');
const bullets = (...lines: string[]) => `<ul>${items(lines)}</ul>`;
const steps = (...lines: string[]) => `<ol>${items(lines)}</ol>`;
const lookUp = (page: string) => `https://en.wikipedia.org/wiki/${page}`;

/** The longer pieces, by name. They belong to the modules of the demo's people. */
export const ARTICLES: Record<string, Article> = {
  'first-hour': {
    url: picture('scene-morning'),
    module: 'focus',
    title: 'Keep the First Hour for Yourself',
    subtitle: 'Do your own work before you do everybody else’s',
    text: [
      p(
        'Most days are decided before ten. Open your inbox first, and you have handed the plan of your day to whoever wrote last. By the time you turn to your own work, your freshest attention is spent.',
      ),
      h('Prepare it the evening before'),
      steps(
        'Write down the one task that would make tomorrow a good day.',
        'Name its very first step, so small that you could do it half asleep.',
        'Leave the file open and close everything else.',
      ),
      h('Defend it kindly'),
      p(
        'Tell the people around you when you will be back, and how to reach you if something burns. Nearly everybody can wait an hour once they know that it is only an hour.',
      ),
      p('You will miss some mornings. Do not make up for them; just begin again the next day.'),
    ].join(''),
    explanation: [
      'Whoever gets your first hour gets your best attention.',
      'A morning is prepared the evening before.',
      'People can wait when they know for how long.',
    ],
    actions: [
      'I will open my inbox only after an hour of my own work.',
      'I will choose tomorrow’s first task before I leave.',
    ],
    interactiveQuestions: [
      { description: 'Look back', question: 'What got your first hour today?' },
      { description: 'Look ahead', question: 'What deserves it tomorrow?' },
    ],
    isReviewable: true,
    source: 'The Velmo coaches',
    sourceTitle: 'Notes on Mornings',
    sourceUrl: lookUp('Timeblocking'),
    resources: [
      { type: 'link', url: lookUp('Task_switching_(psychology)'), text: 'Why switching tasks costs time' },
    ],
    tags: ['focus', 'morning', 'inbox', 'attention'],
    promotion: { weekday: 'sunday' },
  },
  'focus-course-1': {
    url: picture('scene-digital_balance'),
    module: 'focus',
    title: 'Lesson 1: Count Your Interruptions',
    subtitle: 'A day of watching before you change anything',
    text: [
      p(
        'This short course has two lessons. In the first you change nothing at all. You only find out where your attention goes, because most of us guess wrong.',
      ),
      h('The tally'),
      p(
        'Lay a sheet of paper beside you and draw two columns. Each time you leave a task before it is done, make a mark:',
      ),
      bullets(
        '<b>Outside</b>, when a person, a call or a signal pulled you away.',
        '<b>Inside</b>, when you left by yourself, to look something up or to check.',
      ),
      h('Reading it'),
      p(
        'In the evening, count. Many people find that half of the marks are their own. That is good news, for those are the ones that you can change without asking anybody. Note what you felt just before you left: bored, stuck or worried?',
      ),
    ].join(''),
    explanation: ['You cannot change what you have not seen.', 'Many interruptions come from inside.'],
    actions: [
      'I will keep a tally of my interruptions for one day.',
      'I will note what I feel just before I switch.',
    ],
    interactiveQuestions: [{ question: 'Which column do you expect to be longer, and why?' }],
    isCourse: true,
    tags: ['focus', 'course', 'interruptions'],
    promotion: { weekday: 'sunday' },
  },
  'focus-course-2': {
    url: picture('scene-deep_work'),
    module: 'focus',
    title: 'Lesson 2: Build a Quiet Block',
    subtitle: 'Turn what you have counted into 45 calm minutes',
    text: [
      p(
        'Take yesterday’s tally and circle the two sources with the most marks. Today you build a block of time that shuts out just these two. Leave the others alone; a fortress is too much work to keep up.',
      ),
      h('Four steps'),
      steps(
        'Choose 45 minutes in which you are usually awake and seldom needed.',
        'Put them in the calendar, under the name of the task.',
        'Remove your two sources before you begin, not when they call.',
        'When the urge to leave comes, take one breath and write the next sentence.',
      ),
      p(
        'End on time and stand up. A block that ends well is one that you will want to repeat. After a week, add a second one, or make this one a quarter of an hour longer.',
      ),
    ].join(''),
    explanation: ['Shut out the two loudest sources, not all.', 'A block that ends on time gets repeated.'],
    actions: [
      'I will put one quiet block into my calendar.',
      'I will remove my two loudest distractions first.',
    ],
    isCourse: true,
    tags: ['focus', 'course', 'calendar'],
  },
  'one-breath': {
    url: picture('scene-calm'),
    module: 'focus',
    title: 'One Breath Between Two Tasks',
    subtitle: 'Follow the circle for ten seconds',
    text: p(
      'Before you begin the next thing, let go of the last. Breathe in while the circle grows, and out while it shrinks. Then say to yourself what you are about to do.',
    ),
    explanation: ['A pause marks the end of a task.', 'Naming the next task makes it easier to begin.'],
    actions: ['I will take one slow breath before each new task.', 'I will say what I am about to do.'],
    mediaType: 'video',
    s3Url: `${MEDIA_PATH}one-breath.webm`,
    tags: ['focus', 'breathing', 'video'],
  },
  'exam-weeks': {
    url: picture('scene-learn_well'),
    module: 'focus',
    title: 'Staying With It in Exam Weeks',
    subtitle: 'Study in rounds, and test yourself',
    text: [
      p(
        'Ten hours in the library feel like work, but much of that time goes to reading the same page again. Shorter rounds with a clear question teach you more, and leave you an evening.',
      ),
      h('One round'),
      steps(
        'Write down the question that you want to be able to answer.',
        'Study for half an hour with your phone in your locker.',
        'Close the book and answer from memory.',
        'Check, mark what was missing, and walk for five minutes.',
      ),
      p(
        `The third step is the uncomfortable one, and the one that <a href="${lookUp('Testing_effect')}">makes it stick</a>. Six honest rounds are a full day. Begin tomorrow with what you marked today, and you will see it getting less.`,
      ),
    ].join(''),
    explanation: ['Recalling teaches more than rereading.', 'Six honest rounds are a full day.'],
    actions: ['I will answer from memory after each round.', 'I will leave my phone in my locker.'],
    requirements: ['student'],
    tags: ['focus', 'exams', 'study'],
  },
  'urgent-important': {
    url: picture('scene-decisions'),
    module: 'prioritizing',
    title: 'Urgent Is Not the Same as Important',
    subtitle: 'Sort your list into four heaps',
    text: [
      p(
        'Urgent things ring, blink and knock. Important things wait quietly, sometimes for years. Unless you sort them on purpose, the loud ones win every day.',
      ),
      h('The four heaps'),
      bullets(
        '<b>Important and urgent:</b> do it today.',
        '<b>Important, not urgent:</b> give it a date and a time.',
        '<b>Urgent, not important:</b> hand it on, or do it quickly and plainly.',
        '<b>Neither:</b> cross it out.',
      ),
      p(
        'The second heap is where your health, your friendships and your best work lie. Whatever you do there this week will not become an emergency next month. Plan it first, and let the rest find room around it. If everything seems important, ask what would really happen if it stayed undone.',
      ),
    ].join(''),
    explanation: ['What matters most seldom shouts.', 'Planned work prevents emergencies.'],
    actions: ['I will sort my list into four heaps.', 'I will give one quiet, important task a date.'],
    interactiveQuestions: [{ question: 'Which important thing has been waiting longest?' }],
    source: 'An old rule of time management',
    sourceUrl: lookUp('Time_management'),
    tags: ['priorities', 'planning', 'urgent', 'time'],
    promotion: { weekday: 'monday' },
  },
  'friendly-no': {
    url: picture('scene-hard_talks'),
    module: 'boundaries',
    title: 'A Friendly No in Three Sentences',
    subtitle: 'Turn down the request, not the person',
    text: [
      p(
        'We say yes because no feels like a slammed door. But a yes that you resent harms a relationship more than an honest refusal, only later.',
      ),
      h('The three sentences'),
      steps(
        '<b>Thanks:</b> “I am glad that you thought of me.”',
        '<b>No:</b> “I cannot take it on this month.”',
        '<b>What is possible:</b> “I could read your draft on Friday.”',
      ),
      p('Then stop. Each further reason is an invitation to solve your problem for you, and to ask again.'),
      h('If you are caught off guard'),
      p(
        'Keep one sentence ready: “Let me look at my week, and I will tell you by three.” Most of the yeses that we regret were said within five seconds.',
      ),
    ].join(''),
    explanation: ['A resented yes costs more than a clear no.', 'You may take time before you answer.'],
    actions: ['I will ask for time before I say yes.', 'I will turn down one request in three sentences.'],
    tags: ['boundaries', 'no', 'requests', 'confidence'],
    promotion: { weekday: 'wednesday' },
  },
  'three-breaths': {
    url: picture('scene-calm'),
    module: 'recovery',
    title: 'Three Slow Breaths',
    subtitle: 'Half a minute to listen to, with closed eyes',
    text: p(
      'Sit back and let your shoulders sink. Breathe in while the sound swells, and out while it fades. The way out is longer than the way in, which tells your body that nothing is chasing it.',
    ),
    explanation: ['A long breath out calms the body.', 'Half a minute is enough for a break.'],
    actions: [
      'I will take three slow breaths after each meeting.',
      'I will close my eyes for half a minute at noon.',
    ],
    mediaType: 'audio',
    s3Url: `${MEDIA_PATH}three-breaths.mp3`,
    tags: ['breathing', 'stress', 'calm', 'audio'],
    promotion: { weekday: 'sunday' },
  },
  'running-on-empty': {
    module: 'recovery',
    title: 'When Rest No Longer Helps',
    subtitle: 'A private look at your reserves',
    text: [
      p(
        'Being tired after a hard week is healthy. It is different when a weekend no longer makes a difference. Read these signs slowly, and think of the last month:',
      ),
      bullets(
        'You wake up as tired as you went to bed.',
        'People whom you like feel like one more demand.',
        'Things that you used to enjoy leave you flat.',
        'Small mistakes pile up, and you work longer to hide them.',
      ),
      h('What to do'),
      p(
        'If you nodded more than once, tell one person this week, and make an appointment with your doctor. This is not a lack of discipline, and no app can replace that conversation. Until then, drop one duty instead of adding a new routine.',
      ),
    ].join(''),
    explanation: [
      'Tiredness that rest does not mend is a signal.',
      'Asking early is easier than asking late.',
    ],
    actions: ['I will tell one person how I really am.', 'I will drop one duty this week.'],
    interactiveQuestions: [{ question: 'Whom could you tell?' }],
    isNonCommunity: true,
    tags: ['stress', 'exhaustion', 'energy'],
  },
  'small-dares': {
    url: picture('scene-courage'),
    module: 'courage',
    title: 'A Ladder of Small Dares',
    subtitle: 'Confidence comes after the deed, not before',
    text: [
      p(
        'It is tempting to wait until you feel ready. But the feeling is a memory of having done it, so it cannot come first. What you can choose is the size of the step.',
      ),
      h('Build your ladder'),
      steps(
        'Write at the top what you would do if you dared.',
        'Write at the bottom something related that makes you only a little nervous.',
        'Fill in three rungs between them.',
      ),
      p(
        'Stay on a rung until it bores you. Before each try, note what you fear will happen; afterwards, note what did. After a few weeks these two columns will argue with your fear far better than any encouragement could.',
      ),
    ].join(''),
    explanation: ['Feeling ready comes from having done it.', 'You choose the size of the step.'],
    actions: ['I will write down my ladder of five dares.', 'I will take the lowest rung today.'],
    interactiveQuestions: [{ question: 'What stands at the top of your ladder?' }],
    tags: ['confidence', 'courage', 'fear'],
    promotion: { weekday: 'sunday' },
  },
  'listen-longer': {
    module: 'listening',
    title: 'Listen One Sentence Longer',
    subtitle: 'What people mean often comes second',
    text: [
      p(
        'The first thing that somebody tells you is usually the safe version. If you answer it at once, you will never hear the other one.',
      ),
      h('Three ways to make room'),
      bullets(
        'Count to three after they have finished.',
        'Say in your own words what you heard, and ask whether that is right.',
        'Ask “What else?” once more than feels natural.',
      ),
      p(
        'Notice the moment at which you begin to prepare your reply. From then on you are only waiting. Let the reply go; if it is good, it will come back. And before you give advice, ask whether they want help or an ear. You will be surprised how often it is the ear.',
      ),
    ].join(''),
    explanation: ['A short silence invites the real matter.', 'Preparing a reply ends the listening.'],
    actions: ['I will count to three before I answer.', 'I will ask “What else?” in my next conversation.'],
    resources: [{ type: 'link', url: lookUp('Active_listening'), text: 'More on active listening' }],
    tags: ['listening', 'conversation', 'silence'],
    promotion: { weekday: 'tuesday' },
  },
  'ask-first': {
    module: 'coaching',
    title: 'Ask Before You Advise',
    subtitle: 'Four questions for ten minutes at your desk',
    text: [
      p(
        'When somebody brings you a problem, solving it is the quickest way to get the next one too. A few questions take a little longer today, and leave the person stronger.',
      ),
      h('In this order'),
      steps(
        'What would you like to have at the end?',
        'What have you tried so far?',
        'What else could you do?',
        'What will you do first, and when?',
      ),
      p(
        'Beware of advice in disguise, such as “Have you thought of calling her?” If you have an idea, say so openly, after they have run out of their own. And when the house is on fire, do not ask how they feel about water: there are days for plain instructions.',
      ),
    ].join(''),
    explanation: [
      'People act on the answers that they find themselves.',
      'A leading question is only advice in disguise.',
    ],
    actions: ['I will ask three questions before I give advice.', 'I will end each talk with a first step.'],
    tags: ['coaching', 'questions', 'leadership'],
    promotion: { weekday: 'thursday' },
  },
};
