/** What people say about a topic, then the coach's response. */
type Exchange = [examples: string[], response: string];

/**
 * One entry of TOPICS, whose key is the path and is not repeated inside the entry. The fields down
 * to success, together with intention and followUp, are required, so a new topic does not compile
 * until it covers them. The last three kinds of example are optional. In words the answers share
 * one string with spaces between them, so a phrase of two words would look like two answers; it
 * belongs in challenges, as 'no motivation' does for growth_starting. The record is typed by plain
 * string keys, so the compiler accepts a misspelled path, and the lookup then gives undefined.
 */
export interface Topic {
  /**
   * Written by hand and not derivable from the key: growth_starting has 'Motivation', health_sleep
   * has 'Rest' and people_team has 'Colleagues'. Renaming a key therefore leaves the title as it
   * is, and the other way round. The titles differ from one another at present, but the type does
   * not enforce that, so compare a new one with the rest.
   */
  title: string;
  /** One-word answers that name the topic. The parser learns most from these. */
  words: string;
  /** Short complaints. */
  challenges: string[];
  /**
   * Statements that neither complain nor report a success, such as 'The funeral is on Friday'. The
   * tuple takes the examples first and the response second, and the examples stay an array even
   * when there is one, so swapping the two does not compile, while an empty array does. The
   * response has to suit whatever the person meant by the statement, so it names the subject and
   * leaves the judgment open: 'My motivation depends on the task' gets 'So getting going is the
   * crux.' people_loss departs from this and offers sympathy here too, because even a plain remark
   * about a funeral calls for it.
   */
  observation: Exchange;
  /**
   * Complaints told as a full sentence, where challenges holds the brief ones without a response
   * beside them. One response answers every example in the list, so it must not lean on a detail
   * of one of them. In work_workload both 'I have too much on my plate at work' and 'I am behind
   * and the deadline is close' get the sentence about everything wanting your time at once. The
   * responses acknowledge and contain no question, since followUp supplies one after a complaint
   * and a second would compete with it. In mind_outlook the response also points to someone
   * trusted or a doctor; keep that when rewording it.
   */
  failure: Exchange;
  /**
   * Things that went well, told as a full sentence. The response must still fit the topic as a
   * whole: in people_loss the example 'We shared good memories after the funeral' gets condolences
   * before anything glad, so a cheerful line copied from another topic would be wrong there. If a
   * past chat quotes a response through lineSaying, the words must equal the stored text to the
   * last punctuation mark, or the lookup throws. The search also stops at the first match, so two
   * stored lines with the same text would both be quoted under the class of the earlier one. Keep
   * responses distinct for that reason.
   */
  success: Exchange;
  /** What people plan gets no response of its own, since any would sound like praise. */
  intention: string[];
  /** With these three a topic has an intent in every sentiment class. */
  praise?: Exchange;
  /**
   * Plans cut down to the bare verb, where intention spells out a when or a how. In health_sleep
   * the intention is 'I will go to bed before eleven' and the steps are 'I will nap' and 'I should
   * rest'. Like intention it is a plain list and not an Exchange, so there is no response to read
   * from it. It is undefined in the topics that leave it out, so code that loops over it needs a
   * fallback such as an empty list.
   */
  step?: string[];
  /**
   * Direct appeals for help. This response gives instructions, where the other exchanges reflect
   * on what was said: 'Help me to concentrate' gets one task and ten minutes to stay with it. In
   * mind_stress it ends by sending a person whose anxiety keeps returning to a doctor, which
   * should survive any rewording. Only work_focus, mind_stress and health_sleep have it, and those
   * same topics have praise and step. The type does not tie the three together, so a topic with
   * just one of them compiles; add them as a set. Elsewhere the field is undefined, and
   * destructuring it as a tuple without a check throws.
   */
  request?: Exchange;
  /** Asked after a complaint. */
  followUp: string;
}

/** By the path of their intents. */
export const TOPICS: Record<string, Topic> = {
  work_focus: {
    title: 'Focus',
    words:
      'focus concentration concentrate attention distractions distracted interruptions interrupted multitasking noise',
    challenges: ['I am distracted', 'cannot focus'],
    observation: [
      ['My concentration comes and goes with the noise'],
      'So it has to do with where your attention goes.',
    ],
    failure: [
      ['I was interrupted so often that I lost the thread'],
      'Scattered attention is tiring, and it is seldom a matter of willpower.',
    ],
    success: [
      ['I had two great hours of deep concentration'],
      'Undivided attention is rare. Good that you found some.',
    ],
    intention: ['I will focus on one task until noon'],
    praise: [['good focus', 'great concentration'], 'A clear head is a good start.'],
    step: ['I will concentrate', 'I should focus'],
    request: [
      ['Help me to concentrate'],
      'Choose one task, put everything else out of sight, and stay with it for ten minutes.',
    ],
    followUp: 'What usually happens just before your attention slips?',
  },
  work_workload: {
    title: 'Workload',
    words:
      'workload deadline meetings emails inbox busy overtime priorities prioritize calendar schedule planning urgent',
    challenges: ['too much work', 'too many meetings'],
    observation: [
      ['My calendar is full of meetings this week'],
      'It sounds as if a lot is competing for your time.',
    ],
    failure: [
      ['I have too much on my plate at work', 'I am behind and the deadline is close'],
      'When everything wants your time at once, it is hard to feel on top of anything.',
    ],
    success: [['I finished everything before the deadline'], 'Days like that make the work worth it.'],
    intention: ['I will set my priorities before I open my inbox'],
    followUp: 'If one thing could wait until next week, which would it be?',
  },
  work_career: {
    title: 'Career',
    words: 'career job interview application promotion salary raise resume negotiate',
    challenges: ['I hate my job', 'rejected again'],
    observation: [
      ['I have been thinking about my career'],
      'Work takes up so much of life that it deserves the thought.',
    ],
    failure: [
      ['I feel stuck in my job and see no way up'],
      'Worries about your living tend to follow you home. That is a lot to carry.',
    ],
    success: [['My interview went really well today'], 'That is good news for your working life.'],
    intention: ['I will send two applications this week'],
    followUp: 'What would you want more of in your working life?',
  },
  growth_starting: {
    title: 'Motivation',
    words:
      'procrastination procrastinating postponing putting motivation unmotivated lazy avoiding discipline',
    challenges: ['no motivation', 'procrastinating again'],
    observation: [['My motivation depends on the task'], 'So getting going is the crux.'],
    failure: [
      ['I keep postponing it and then feel guilty'],
      'Putting things off is usually about a feeling, not about laziness.',
    ],
    success: [
      ['I managed to start what I was putting off'],
      'Getting going is the hardest part, and you did it.',
    ],
    intention: ['I will stop procrastinating and simply begin'],
    followUp: 'What do you feel when you think about starting?',
  },
  growth_habits: {
    title: 'Habits',
    words: 'habit routine consistency consistent streak goal milestone',
    challenges: ['bad habits', 'lost my routine'],
    observation: [['My routine is different on weekends'], 'The things we repeat shape more than we think.'],
    failure: [
      ['I failed to stick to my routine again'],
      'A lapse is part of every change. What counts is the next time.',
    ],
    success: [
      ['I managed to keep my streak for a week'],
      'That is how it builds: one ordinary day after another.',
    ],
    intention: ['I want to build a small daily habit'],
    followUp: 'What is different on the days when it does work?',
  },
  growth_learning: {
    title: 'Learning',
    words: 'learning study exam test course university homework book lecture',
    challenges: ['exam stress', 'studying is hard'],
    observation: [['I have an exam at the end of the month'], 'So learning is part of the picture.'],
    failure: [
      ['I failed my exam although I studied'],
      'Learning often feels worst just where it is happening.',
    ],
    success: [
      ['I enjoyed learning something new in my course'],
      'It is a fine feeling when something clicks.',
    ],
    intention: ['I will study one chapter before lunch'],
    followUp: 'Which part do you understand least so far?',
  },
  growth_direction: {
    title: 'Direction',
    words: 'decision decide choice choose purpose values direction future',
    challenges: ['I feel lost', 'cannot decide'],
    observation: [
      ['There is a decision that I am weighing'],
      'That touches on where you want to be heading.',
    ],
    failure: [
      ['I am stuck between two choices and cannot decide'],
      'Not knowing which way to go takes more energy than walking.',
    ],
    success: [['I made my decision and feel relieved'], 'Knowing where you stand makes the rest lighter.'],
    intention: ['I will decide by the end of the week'],
    followUp: 'What matters most to you in this?',
  },
  mind_stress: {
    title: 'Stress',
    words:
      'stress stressed stressful pressure anxious anxiety worry overwhelmed panic tense breathe breath calm relax meditate',
    challenges: ['stressed', 'I am overwhelmed', 'anxious', 'worried'],
    observation: [['I notice it first in my breath'], 'It helps to know how pressure works on you.'],
    failure: [
      ['I am so stressed that my thoughts keep racing'],
      'That is a lot of pressure to carry around.',
    ],
    success: [['I stayed calm although there was pressure'], 'Calm is worth a lot. Remember how it feels.'],
    intention: ['I will take three slow breaths when I get tense'],
    praise: [['calm and relaxed', 'less stressed'], 'Enjoy the quiet while it is there.'],
    step: ['I will meditate', 'I should relax'],
    request: [
      ['I need help with my anxiety'],
      'Put both feet on the floor and breathe out slowly. If it keeps coming back, please talk to a doctor.',
    ],
    followUp: 'What is the thought that keeps coming back?',
  },
  mind_confidence: {
    title: 'Confidence',
    words:
      'confidence confident doubt insecure courage brave afraid scared fear nervous mistake critic shy presentation',
    challenges: ['I doubt myself', 'nervous'],
    observation: [
      ['My confidence depends on who is in the room'],
      'That has a lot to do with trusting yourself.',
    ],
    failure: [
      ['I am afraid that I am not good enough'],
      'Doubt tends to be loudest around the things you care about.',
    ],
    success: [
      ['I was brave and I am proud of it'],
      'Keep that as evidence for the next time doubt speaks up.',
    ],
    intention: ['I will speak up even if I am nervous'],
    followUp: 'What would a good friend say to you about that?',
  },
  mind_outlook: {
    title: 'Outlook',
    words:
      'gratitude grateful thankful happiness joy optimism optimistic mood sad unhappy depressed hopeless',
    challenges: ['sad', 'I feel down'],
    observation: [['My mood changes with the weather'], 'It is useful to know what moves your mood.'],
    failure: [
      ['I have been sad and everything looks gray'],
      'I am sorry it feels that heavy. If it stays this way, please tell someone you trust, or a doctor.',
    ],
    success: [['I am grateful for the small things'], 'Noticing the good is a skill, and you are using it.'],
    intention: ['I will note what I am thankful for'],
    followUp: 'What has given you even a little comfort lately?',
  },
  health_sleep: {
    title: 'Rest',
    words: 'sleep slept tired exhausted bed bedtime nap rest rested insomnia awake break recharge',
    challenges: ['tired', 'I am exhausted', 'slept badly'],
    observation: [
      ['It depends on how much sleep I get'],
      'Rest has a hand in more things than we give it credit for.',
    ],
    failure: [['I slept badly and I am tired all day'], 'Everything is heavier when you are short of rest.'],
    success: [['I slept well and feel rested'], 'Good rest changes the whole day.'],
    intention: ['I will go to bed before eleven'],
    praise: [['slept well', 'well rested'], 'That is a good base for the day.'],
    step: ['I will nap', 'I should rest'],
    request: [
      ['Give me some tips for my sleep'],
      'Keep the bedroom cool and dark, and leave the phone outside.',
    ],
    followUp: 'What is keeping you from getting enough rest?',
  },
  health_movement: {
    title: 'Health',
    words:
      'exercise walk run gym sport workout yoga bike cycle swim stretch fitness health sick pain headache',
    challenges: ['I feel sick', 'headache'],
    observation: [['I usually walk to the station'], 'Body and mind do tend to move together.'],
    failure: [
      ['I did not exercise and my back hurts'],
      'When the body is not at its best, the rest of you notices.',
    ],
    success: [['I went for a run and felt great'], 'Your body seems to have liked that.'],
    intention: ['I will go for a walk after lunch'],
    followUp: 'What is your body asking for?',
  },
  health_balance: {
    title: 'Balance',
    words: 'balance boundaries phone scrolling screen offline notifications limits',
    challenges: ['too much scrolling', 'no boundaries'],
    observation: [
      ['My phone is always next to me'],
      'It is worth watching what gets your time without asking.',
    ],
    failure: [
      ['I wasted the evening scrolling on my phone'],
      'It is hard to switch off when something always wants you.',
    ],
    success: [['I enjoyed an evening without my phone'], 'That time was really yours.'],
    intention: ['I will put my phone in another room'],
    followUp: 'What would you rather do with that time?',
  },
  people_team: {
    title: 'Colleagues',
    words: 'team teammate colleague coworker boss manager client customer delegate leadership feedback',
    challenges: ['difficult boss', 'annoying colleague'],
    observation: [['I spent the afternoon with my team'], 'So the people you work with play a part in this.'],
    failure: [
      ['My manager criticized me in front of the team'],
      'When things are off with the people at work, it colors the whole day.',
    ],
    success: [
      ['My team did great work and I told them'],
      'Good moments with the people you work with carry a long way.',
    ],
    intention: ['I will ask my colleague for feedback'],
    followUp: 'What would you need from them?',
  },
  people_family: {
    title: 'Family and friends',
    words:
      'family friend partner wife husband baby kids children child son daughter mother father mom dad parents sister brother lonely relationship',
    challenges: ['lonely', 'family worries'],
    observation: [
      ['I have been thinking about my family'],
      'The people close to us have a way of being part of everything.',
    ],
    failure: [
      ['I feel guilty that I have no time for my kids'],
      'It weighs more when it is about the people close to us.',
    ],
    success: [['I had a lovely dinner with my family'], 'Time with your people is seldom wasted.'],
    intention: ['I will call my sister this evening'],
    followUp: 'What do you wish they knew?',
  },
  people_loss: {
    title: 'Loss',
    words: 'funeral grief grieving mourning',
    challenges: ['in mourning', 'I am grieving'],
    observation: [['The funeral is on Friday'], 'I am sorry. That is a lot to carry through a day.'],
    failure: [
      ['Someone close to me passed away and I miss them'],
      'I am so sorry for your loss. Nothing else needs to matter today.',
    ],
    success: [
      ['We shared good memories after the funeral'],
      'I am sorry for your loss, and glad you have that.',
    ],
    intention: ['I will give my grief some time today'],
    followUp: 'Who is there for you in this?',
  },
  people_conflict: {
    title: 'Conversations',
    words:
      'conflict argument argued fight disagree disagreement conversation listening apologize misunderstanding angry snapped',
    challenges: ['had a fight', 'I am angry'],
    observation: [
      ['There was a conversation that stayed with me'],
      'A lot can hang on a single conversation.',
    ],
    failure: [['We had an argument and I am still upset'], 'A clash can echo for hours after it is over.'],
    success: [['We had a good conversation and cleared the air'], 'A real conversation can shift a lot.'],
    intention: ['I will listen first and then apologize'],
    followUp: 'How do you think it looked from the other side?',
  },
};
