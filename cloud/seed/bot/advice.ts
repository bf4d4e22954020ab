/**
 * Holds the mentor's fixed knowledge as plain data: one table pairs groups of example questions
 * with a ready answer, and a second text gathers questions that belong to none of those subjects.
 * Within a block of questions both the bar and the line break separate, as a line ends without a
 * bar. The first line of work_focus thus holds four questions, and the break after the opening
 * backtick leaves an empty piece to drop. A question must therefore stay on one line and contain
 * no bar. Each subject's questions lead to its single answer, while the everyday ones have none.
 */
interface Advice {
  /**
   * A short name in plain words for the subject. It can't be worked out from the path, nor the
   * path from it: growth_starting is called "Motivation", health_sleep "Rest" and people_conflict
   * "Conversations". "Health" names health_movement alone, although several paths begin with
   * health. No two entries share a title at present, so a new one should differ from the rest if
   * people are to tell the subjects apart by it.
   */
  title: string;
  /**
   * The parser learns from these what else is asked about the subject, so each should bring words of its own, but none
   * in which harm may be asked about, such as those for food and weight.
   */
  questions: string;
  /**
   * One fixed text for the whole subject, with no placeholders, so it has to suit every question
   * listed above it. In people_feedback the same words serve somebody who must criticize and
   * somebody who was criticized, which is why they speak of both giving and taking. Before adding
   * a question, check that this text still makes sense as a reply to it; if not, the question
   * needs an entry of its own. It speaks as the mentor, as where health_movement sends people with
   * pain or illness to a doctor "rather than me".
   */
  answer: string;
}

/** What people ask the mentor, by the path of the intent. The last part of the path is a tag of the tips that fit. */
export const ADVICE: Record<string, Advice> = {
  work_focus: {
    title: 'Focus',
    questions: `
      How can I stay focused? | How do I concentrate? | Why do I get distracted so easily? | Why does my mind wander?
      How do I keep my attention on one task? | What helps against noise? | What can I do about interruptions?
      How do I stop multitasking? | How do I get deep work done in a loud office? | How do I improve my concentration?
      How do I shut out distractions? | My colleagues keep interrupting me, what can I do? | How do I get into the flow?
      Why can I not focus? | How do I avoid distractions in an open-plan office? | How do I stay on task?
      How do I work in a noisy place? | How do I stop daydreaming? | How do I stop my mind from drifting off?
      How do I block out noise? | How do I stay concentrated? | How do I not lose my train of thought?
      How do I tune out the background? | Do headphones help me to concentrate? | How do I become immersed in my work?`,
    answer:
      'Make focus a matter of setup: one task on the screen, everything that rings out of reach, and a timer for 25 minutes.',
  },
  work_workload: {
    title: 'Workload',
    questions: `
      How do I manage my workload? | What should I do first when everything is urgent? | How do I set priorities?
      How do I prioritize my tasks? | What is important and what is not? | How do I get through my inbox?
      How do I deal with too many emails? | How do I keep a deadline? | How do I catch up when I am behind?
      How can I be more productive? | How do I shorten my to-do list? | I have too much to do, where do I begin?
      Which task comes first? | How do I finish in time? | How do I deal with a heavy workload?
      How do I get everything done? | What should I start with on a long list? | How do I decide what to tackle first?
      How do I keep on top of my work? | How do I handle several projects at once?
      What do I do when everybody wants something from me? | What if two deadlines clash?
      How do I cope with too much work? | What can wait? | Which task matters most? | I am swamped, what now?
      How do I juggle work and studies? | How do I reduce my backlog?`,
    answer:
      'Write everything down, mark the one item that matters most, and tell someone early what will have to wait.',
  },
  work_planning: {
    title: 'Planning',
    questions: `
      How do I plan my day? | How should I organize my week? | How can I manage my time better?
      How do I structure my schedule? | How do I use my calendar? | How do I block time?
      What can I do about too many meetings? | Why do I never have enough time? | How long should a task take?
      How do I plan ahead? | How do I protect an hour for deep work? | How do I stop being late?
      How do I arrange my day around calls? | How do I spend my time wisely? | How do I become more organized?
      How do I get more out of my mornings? | How do I gain time? | How do I stop running out of time?
      How do I make room for what matters? | How do I reserve time for important work? | How do I plan realistically?
      How do I keep meetings from filling my day? | How do I structure my workday? | How do I become more punctual?
      How do I stop wasting time?`,
    answer:
      'Put what matters into the calendar before anybody else fills it, and leave an hour empty for what you cannot foresee.',
  },
  work_career: {
    title: 'Career',
    questions: `
      Should I change my job? | Which career fits me? | Should I quit? | What should I study? | How do I get promoted?
      How do I get a promotion? | How do I find a new job? | Should I start my own business?
      How do I change direction at forty? | Should I resign? | What are my options at work? | Is this still the right job?
      Is it too late to switch careers? | How do I find my dream job? | What other jobs could I do?
      Should I go back to university? | What if I hate my job? | How do I take the next step in my career?
      How do I find out if a profession is right for me? | Should I become self-employed? | How do I get ahead at work?
      Should I take the new position? | How do I find work that I like? | How can I test a new career?
      Should I leave the company? | Should I retrain? | Should I go freelance? | Which industry suits me?
      Do I need a degree? | When should I retire?`,
    answer:
      'Career questions are seldom solved by thinking alone. Talk to one person who has done what you are considering.',
  },
  work_negotiation: {
    title: 'Negotiation',
    questions: `
      How do I negotiate? | How do I ask for a raise? | How do I get a higher salary? | How do I ask for more money?
      How do I get a better deal? | How do I get what I need? | How do I reach a compromise? | How much should I ask for?
      What if there is no budget? | Am I underpaid? | How do I bring up my salary with my manager?
      How do I bargain without giving in? | How do I stand firm in a negotiation? | How do I haggle?
      What do I say when they offer me less? | How do I ask my boss for a rise? | How do I get a discount?
      How do I deal with a supplier? | How do I make a counteroffer?`,
    answer:
      'Know what you want, what is usual and what you will do without a deal. Then ask plainly, give one reason and wait.',
  },
  work_interviews: {
    title: 'Interviews',
    questions: `
      How do I do well in an interview? | How do I talk about my weaknesses? | How do I write an application?
      What belongs in my resume? | How do I introduce myself to an employer? | How do I impress a recruiter?
      What should I ask the interviewer? | How do I write a good CV or cover letter?
      What should I say about the gap in my CV? | What do employers want to hear?
      How do I answer tricky interview questions? | How do I apply for a job? | Why do they never reply to my applications?
      How do I calm my nerves before an interview? | How do I make a good first impression? | How do I explain unemployment?
      How do I stand out from other applicants? | How do I improve my LinkedIn profile?`,
    answer:
      'Prepare a few true stories about what you did and what came of it, and say each aloud before you go. Bring questions of your own.',
  },
  work_strengths: {
    title: 'Strengths',
    questions: `
      What are my strengths? | How do I find my talents? | Do I have a talent? | How do I use my strengths?
      How do I discover my gifts? | What are my skills and abilities? | What is my potential?
      How do I know what I am good at? | What makes me special? | How do I bring my strengths into my job?
      What comes easily to me? | How do I build on my strengths? | What do others see in me?
      Which of my abilities should I develop? | What am I proud of? | What am I competent at? | Where do I excel?
      What makes me unique?`,
    answer:
      'Look at what gives you energy and comes easily to you, and ask two people when they have seen you at your best.',
  },
  growth_starting: {
    title: 'Motivation',
    questions: `
      How can I stop procrastinating? | How do I get started? | How do I start? | Why do I always postpone it?
      How do I motivate myself? | How do I find the motivation? | Why am I so lazy? | How do I get myself to do chores?
      How do I tackle a task that I dread? | What is a good first step? | Why do I leave everything to the last minute?
      How do I stop delaying? | How do I get off the couch? | How do I force myself to clean the house?
      How do I stop avoiding it? | Why can I not bring myself to start? | How do I overcome procrastination?
      How do I get going? | How do I get started on a big project? | How do I beat my inner couch potato?
      How do I finally get around to it? | How do I stop waiting for the right moment? | How do I stop postponing?
      How do I take the first step? | How do I make a start? | How do I stop putting things off? | How do I stop stalling?
      How do I get over my reluctance? | How do I kick myself into action?`,
    answer:
      'Do not wait for motivation; it tends to arrive after the start. Agree on five minutes, with permission to stop.',
  },
  growth_persistence: {
    title: 'Persistence',
    questions: `
      How do I not give up? | How can I keep going? | How do I stay motivated? | How do I finish what I begin?
      How do I stop myself from quitting? | Why do I never finish anything? | Why do I lose interest halfway?
      How do I persist? | How do I see it through? | How do I become more disciplined? | When should I give up on a project?
      How do I hold on when it gets tough? | How do I push through? | How do I stay with a long project?
      I always quit, how do I stick with things? | How do I keep up my motivation for months? | How do I stay committed?
      How do I not lose heart? | How do I carry on when nothing moves? | How do I build endurance?
      How do I avoid abandoning my project? | How do I keep at it? | I am losing steam, what helps?
      How do I get more grit? | How do I persevere? | How do I endure a dry spell?`,
    answer:
      'Decide on the least you will do on a bad day, and do just that. Progress that you can see, on a list or a calendar, carries you through the middle.',
  },
  growth_habits: {
    title: 'Habits',
    questions: `
      How do I make a habit stick? | How do I build a routine? | How do I break a bad habit? | How do I form new habits?
      How can I be more consistent? | How do I stick to it? | How do I do something every day? | How do I quit smoking?
      How do I stop biting my nails? | How do I remember to do it daily? | How do I get back into my routine?
      How long does a habit take? | How do I keep up my streak? | How do I start a morning routine?
      How do I get into the habit of reading? | How do I change my habits? | How do I make it automatic?
      How do I not fall back into old patterns? | How do I exercise self-control? | How do I resist temptation?
      How do I avoid a relapse? | How do I start a daily ritual?`,
    answer: 'Make it so small that you cannot fail, and tie it to something that you already do every day.',
  },
  growth_goals: {
    title: 'Goals',
    questions: `
      How do I set goals? | What is a good goal? | How do I reach my goals? | How do I achieve more?
      How do I keep my resolutions? | How do I measure my progress? | Which milestones do I need?
      How do I make my dreams come true? | How ambitious should I be? | How do I turn a plan into results?
      How do I set realistic targets? | How many goals should I have? | How do I get where I want to be? | How do I succeed?
      How do I break down a big goal? | How do I define success? | How do I set specific targets?
      How do I create a vision for my life? | What should I aim for? | Am I ambitious enough?`,
    answer:
      'Say what done looks like and by when, then choose a step for this week. Look at it every Friday, since goals are mostly forgotten rather than given up.',
  },
  growth_learning: {
    title: 'Learning',
    questions: `
      How can I study better? | How do I learn faster? | How do I memorize things? | How do I pass an exam?
      How do I revise for a test? | How do I learn a language? | How do I stay curious? | How do I become more curious?
      How do I improve my memory? | What helps with homework? | How do I get interested in new things?
      How do I keep learning? | How do I enjoy learning again? | Am I too old to learn something new?
      How do I take better notes? | How do I find a new hobby? | How do I study for finals? | How do I develop new skills?
      How do I get better grades? | How do I expand my knowledge? | Which course should I take?
      How do I learn after school? | How do I study a dull subject?`,
    answer:
      'Close the book and try to recall it. Testing yourself in short sessions beats rereading for hours.',
  },
  growth_openness: {
    title: 'Openness',
    questions: `
      How can I be more open-minded? | How do I keep an open mind? | How do I stop judging people?
      How can I be less judgmental? | How do I deal with other opinions? | How do I see it from another perspective?
      How do I accept that I was wrong? | How do I become more flexible and tolerant? | Why am I so stubborn?
      How do I question my own beliefs and assumptions? | How do I talk to somebody with different political views?
      How do I deal with people who think differently? | How do I change my point of view? | How do I get out of my bubble?
      How do I welcome new ideas? | How do I accept other viewpoints? | How do I admit that I may be wrong?
      How do I let go of old ideas? | How do I understand other cultures? | How do I react when my opinion is challenged?
      How do I stop assuming things about people? | How do I lose my prejudices? | How do I overcome my biases?
      Am I narrow-minded? | How do I see the opposite side?`,
    answer:
      'Take it as a guess that may be wrong, and ask what somebody sensible would say against it. Then find out what they see that you do not.',
  },
  growth_direction: {
    title: 'Direction',
    questions: `
      How do I make the right decision? | How do I decide? | How do I make up my mind? | Which choice is better?
      How do I choose between two options? | How do I stop overthinking? | Why am I so indecisive?
      How do I know what I want? | How do I stop regretting my choices? | How can I make decisions faster?
      What if I make the wrong choice? | Should I listen to my head or my gut? | Should I make a list of pros and cons?
      I am torn, how do I decide? | Should I stay or go? | How do I weigh my options? | Why is it so hard to choose?
      How do I trust my gut? | How do I decide under pressure? | Who can help me to decide?
      How do I stop going back and forth? | I can not make a decision, what now? | How do I decide quickly?
      How do I solve a dilemma? | Should I follow my instinct? | How do I stop hesitating?`,
    answer: 'Ask what you will care about in a year, and whether the step can be undone. If it can, try it.',
  },
  growth_purpose: {
    title: 'Purpose',
    questions: `
      How do I find my purpose? | What matters to me? | What are my values? | What is the point of my work?
      How do I make my work meaningful? | How do I stay true to myself? | What do I stand for? | What is my calling?
      How do I find fulfilment? | What really matters in life? | Why does my work feel pointless?
      How do I find out what is important to me? | What gives life a purpose? | What if I have no purpose?
      What do I want to be remembered for? | Who am I really? | What stays the same when everything changes?
      What is the true meaning of life? | How do I follow my principles? | How do I know what I stand for?
      What if my job feels pointless? | How do I act with integrity? | How do I follow my conscience? | What is my legacy?
      How do I feel fulfilled?`,
    answer:
      'Think of a moment that felt right and one that made you angry. Both show what you care about. Then ask who is better off for what you do.',
  },
  mind_stress: {
    title: 'Stress',
    questions: `
      How can I handle stress? | How do I stay calm? | How do I relax? | What helps against anxiety?
      How do I stop worrying? | How do I deal with pressure? | What can I do about panic? | How do I stop panicking?
      What do I do when I feel overwhelmed? | How do I stop my racing thoughts? | How do I keep my nerves?
      How do I breathe right? | How do I cope with uncertainty? | How do I stay steady in a crisis?
      How can I be more patient? | How do I reduce stress? | How do I stay cool when somebody shouts at me?
      How do I stop being so anxious? | How do I keep calm in traffic? | What can I do when my heart races?
      How do I stop freaking out? | How do I not snap at my kids? | How do I soothe myself?
      What is a quick way to calm my nerves? | How do I deal with exam stress? | How do I worry less about the future?
      How do I stay composed? | How do I control my anger? | Should I meditate?
      How do I stop getting upset over little things? | How do I calm down when I am angry? | How do I manage my stress?
      How do I stop feeling stressed? | How do I ease my tension? | How do I keep a cool head? | How do I stop overreacting?
      Why am I so irritable? | How do I deal with rage?`,
    answer:
      'Begin with the body: breathe out longer than you breathe in, five times. Then write down what is in your hands and what is not.',
  },
  mind_confidence: {
    title: 'Confidence',
    questions: `
      How can I be more confident? | How do I overcome my fear? | How do I get braver? | How can I be brave?
      How do I speak up? | How do I stop being shy? | How do I dare to do it? | What if I am afraid?
      How do I get out of my comfort zone? | How do I stop being scared? | How do I take more risks?
      How do I become more assertive? | How do I stand up for myself? | How do I find the courage to ask her out?
      How do I get over my shyness? | How do I do something that frightens me? | How do I appear more self-assured?
      How do I speak up in meetings? | How do I work up the nerve to call him? | How do I believe in myself?
      How do I stop caring what others think? | How do I approach somebody I like? | How do I become bolder?
      How do I gain confidence? | How do I act in spite of my fear? | How do I stop being embarrassed?
      How do I stop feeling intimidated? | How do I become less timid? | How do I stop feeling awkward?`,
    answer:
      'Confidence follows action. Pick something that scares you only a little, do it, and note what really happened.',
  },
  mind_presenting: {
    title: 'Presenting',
    questions: `
      How do I give a good presentation? | How do I present my idea? | How do I give a speech? | How do I prepare a talk?
      How do I make better slides? | How do I keep my audience awake? | What helps against stage fright?
      How do I speak in public? | How do I speak in front of people? | How do I stop my voice from shaking?
      How do I tell a good story? | How do I begin my lecture? | How do I stop being nervous before a talk?
      How do I present to the board? | How do I deal with nerves on stage? | How do I use my voice?
      How do I handle questions after my presentation? | How do I structure a talk? | How do I pitch an idea?
      How do I open a presentation? | How do I make eye contact with the audience? | How should I rehearse?
      Should I memorize my speech?`,
    answer:
      'Choose the one thing they should remember, build everything around it, and say it aloud twice beforehand. Nerves hardly show.',
  },
  mind_kindness: {
    title: 'Self-kindness',
    questions: `
      How can I be kinder to myself? | Why am I so hard on myself? | How do I forgive myself?
      How do I silence my inner critic? | How do I stop doubting myself? | How do I stop my negative self-talk?
      How do I stop beating myself up? | How do I love myself? | Why do I never feel good enough?
      How do I stop being a perfectionist? | How do I accept myself? | How do I stop comparing myself with others?
      How do I deal with impostor syndrome? | How do I get over a mistake that I made?
      How do I stop calling myself stupid? | How do I quiet the voice in my head? | How do I stop blaming myself?
      How do I stop feeling like a fraud? | How do I build self-esteem? | Why do I always criticize myself?
      How do I stop being ashamed? | How do I stop thinking that I am a failure? | How do I treat myself better?
      How do I practice self-compassion? | How do I stop feeling guilty about everything?
      How do I become gentler with myself? | How do I get over my insecurity? | How do I stop putting myself down?
      How do I stop punishing myself? | How do I talk to myself nicely? | How do I accept my flaws?`,
    answer:
      'Write down what you are telling yourself, then what you would tell a good friend in your place. The second is usually nearer to the truth.',
  },
  mind_outlook: {
    title: 'Outlook',
    questions: `
      How can I improve my mood? | How do I stay positive? | How can I be more optimistic? | How do I cheer up?
      How can I be happier? | How do I stop thinking negatively? | Why do I always expect the worst?
      How do I keep up hope? | How do I become an optimist? | How do I stop complaining? | Why am I so pessimistic?
      How do I look forward to the future? | How do I find joy again? | How do I see the bright side?
      How do I see things more positively? | How do I stay optimistic? | How do I get out of a bad mood?
      How do I stay hopeful in hard times? | How do I think positive? | How do I stop being so negative?
      How do I become a more cheerful person? | How do I make the best of a bad day? | How do I stop expecting disaster?
      How do I laugh more? | How do I stop assuming that it will go wrong? | How do I stop being pessimistic?
      How do I stop being cynical? | How do I find the silver lining? | Why do I feel so gloomy? | How do I keep my hope?`,
    answer:
      'Moods follow what we do more than what we tell ourselves. Daylight, a little movement and one friendly contact are a good start.',
  },
  mind_gratitude: {
    title: 'Gratitude',
    questions: `
      How can I be more grateful? | How do I practice gratitude? | What can I be thankful for?
      How do I enjoy the little things? | How do I thank somebody properly? | How do I keep a gratitude journal?
      How do I stop taking things for granted? | How do I show my appreciation? | How do I notice the good things?
      What am I grateful for? | Does a gratitude diary help? | How do I say thank you? | How do I thank my team?
      How do I value what I have? | How do I feel more gratitude? | How do I savor a good moment?
      How do I stop envying others? | How do I become content with what I have?
      How do I tell people that I appreciate them? | How do I show gratitude?
      How do I stop thinking about what I do not have? | How do I count my blessings? | How do I see how lucky I am?`,
    answer:
      'Each evening, write down one good thing and who had a part in it. Now and then, tell that person.',
  },
  mind_setbacks: {
    title: 'Setbacks',
    questions: `
      How do I get over a setback? | How do I deal with failure? | How do I bounce back? | How do I handle rejection?
      How do I recover from a defeat? | How do I learn from my failures? | How do I get back on my feet?
      How can I be more resilient? | What do I do after I failed? | How do I get over a disappointment? | How do I move on?
      They rejected me, what now? | I did not get the job, how do I deal with it? | How do I start again after a failure?
      How do I get over losing my job? | What can I learn from a flop? | How do I get over a breakup?
      How do I pick myself up after a loss? | How do I get over being fired? | How do I recover after a bad result?
      How do I get back up? | How do I deal with a rejected application? | What do I do when my plan falls apart?
      How do I cope with being turned down? | I flunked my exam, what now? | How do I deal with a misfortune?
      How do I get over a missed chance?`,
    answer:
      'Keep what happened apart from what you tell yourself about it. Take one lesson, and let sleep, meals and company carry you for a while.',
  },
  health_sleep: {
    title: 'Rest',
    questions: `
      How can I sleep better? | How do I fall asleep faster? | Why do I wake up at night? | What helps against insomnia?
      What should I do before bed? | How do I wind down in the evening? | What is a good bedtime? | Why can I not sleep?
      How do I stop snoozing? | How do I get up early? | What is a good evening routine?
      How do I stop thinking when I lie in bed? | Should I nap? | What can I do against nightmares?
      How do I prepare for the night? | What should I avoid before bedtime? | How do I get over jet lag?
      How do I become a morning person? | How do I make my evenings calmer? | How do I relax before I go to sleep?
      Does coffee keep me awake? | How do I stop oversleeping? | How do I close the day well? | What helps against snoring?`,
    answer:
      'Get up at the same time each day, and give the last half hour of the evening to something dim and slow.',
  },
  health_recovery: {
    title: 'Energy',
    questions: `
      How do I get more energy? | Why am I always tired? | How do I recover from a long week? | How do I take a real break?
      What can I do when I am exhausted? | How do I avoid burnout? | How do I get over my fatigue?
      How do I relax on the weekend? | What helps against the afternoon slump? | Why do I feel so drained?
      How do I unwind? | I feel burnt out, what should I do? | How do I switch off after work?
      How often should I take breaks? | How do I get through the day when I am tired? | How do I have a restful holiday?
      How do I stop feeling worn out? | How do I get my energy back? | How do I rest on my days off?
      Why am I out of energy after lunch? | What gives me energy? | How do I stop feeling tired?
      How do I avoid getting too exhausted? | When do I need a break? | Which breaks help most?
      How do I find time to rest? | How do I recover? | How do I switch off? | How do I recharge my batteries?
      How do I plan a relaxing vacation? | I am overworked, what helps? | Why do I feel so sluggish?`,
    answer:
      'Take breaks before you need them, and make them unlike your work: outside after a screen, company after a day alone. If tiredness stays for weeks, see a doctor.',
  },
  health_movement: {
    title: 'Health',
    questions: `
      How do I exercise more often? | How can I get fit? | How do I move more? | Which sport is good for me?
      How do I start running? | Should I go to the gym? | How do I work out at home?
      What helps against sitting at my desk for hours? | How do I become healthier? | What helps against a stiff back?
      How many steps should I walk? | How do I get in shape? | How do I get stronger? | Is walking enough to stay healthy?
      How do I get more exercise? | What can I do for my fitness? | How do I bring more movement into my day?
      How do I find time for sport? | How do I become more active? | How do I fit a workout into my lunch break?
      How do I get back to running? | How do I stay fit at my age? | How do I get off my chair more often?
      How do I make exercise fun? | How do I stretch? | How do I stay active? | How do I start jogging?
      How do I build muscles? | How do I start swimming or cycling? | How do I improve my posture?`,
    answer:
      'Choose movement that you like and start with ten minutes. For pain or illness, please ask a doctor rather than me.',
  },
  health_balance: {
    title: 'Balance',
    questions: `
      How do I leave work on time? | How do I find a better work-life balance? | How do I stop working overtime?
      How do I stop answering messages after work? | How do I protect my free time?
      How do I keep work and private life apart? | What do I do when my boss calls at night?
      How do I leave the office on time? | How do I stop taking work home? | How do I balance job and family?
      How do I juggle kids and career? | How do I work less?`,
    answer:
      'Decide on the limit before the moment comes, and let your surroundings keep it for you: a closed door, a phone elsewhere, a fixed time.',
  },
  health_boundaries: {
    title: 'Boundaries',
    questions: `
      How do I set boundaries? | How can I say no? | How do I say no politely? | How do I say no to my boss?
      How do I tell my mother no? | How do I refuse without being rude? | How do I decline an invitation?
      How do I turn down a request? | Why do I always say yes? | Why do I feel guilty when I say no?
      How do I stop being a people pleaser? | How do I stop people from taking advantage of me? | How do I set limits?
      How do I tell my parents that I need some space? | How do I tell a friend that I can not help her?
      How do I say no to extra work? | How do I stop my mother-in-law from interfering?
      How do I say no without feeling guilty? | How do I tell my boss that it is too much? | How do I stand my ground?
      How do I stop pleasing everybody? | How do I turn people down? | How do I tell Tom no?
      How do I deal with pushy people? | How do I not take on too much? | How do I get out of a commitment?
      How do I say no to my kids? | How do I stop feeling responsible for everybody?
      My coworker dumps her work on me, how do I refuse? | How do I stop being exploited?
      How do I reject an offer politely?`,
    answer:
      'Thank them, say no in one sentence and leave out the excuses. If you are not sure, ask for time first: "Let me check" is a whole answer.',
  },
  health_unplugging: {
    title: 'Unplugging',
    questions: `
      How can I spend less time on my phone? | How do I stop scrolling? | How do I reduce my screen time?
      How do I do a digital detox? | How do I switch off my notifications? | How do I go offline?
      Why am I addicted to my smartphone? | How do I get my kids off their screens? | How do I put my phone away?
      How do I stop looking at my phone at dinner? | How do I use my phone less? | How do I take a break from the internet?
      How do I stop being available all the time? | How do I have a phone-free evening?
      How do I work without checking my messages? | How do I cut down on social media? | How do I stop gaming?
      How do I stop doomscrolling? | How do I turn my laptop off in the evening?`,
    answer:
      'Give the phone a place of its own, away from the bed and the table, and have something better ready for the moments in which you would reach for it.',
  },
  people_team: {
    title: 'Colleagues',
    questions: `
      How can I lead my team better? | How do I become a better leader? | How do I motivate my team?
      How do I manage people? | How do I get along with my boss? | How do I get along with my colleagues?
      How do I get everybody in the team involved? | How do I run a good meeting? | What makes a good manager?
      How do I earn the respect of my team? | How do I keep my team together? | How do I deal with resistance to a change?
      What does my team need from me? | How do I build a strong team? | How do I onboard a new colleague?
      How do I improve teamwork? | How do I get my team behind a new direction? | How do I deal with a difficult boss?
      How do I get on with a new coworker? | How do I deal with people who resist change?
      How do I handle a difficult colleague? | How do I set an example? | How do I become a role model?
      How do I raise morale?`,
    answer:
      'Ask before you assume. Ten minutes alone with someone, mostly listening, clears up more than a week of messages.',
  },
  people_feedback: {
    title: 'Feedback',
    questions: `
      How do I give feedback? | How do I handle criticism? | How do I criticize somebody kindly?
      How do I tell somebody that the work is not good? | How do I praise people? | How do I ask for feedback?
      How do I give a compliment? | What do I do when my boss criticizes me? | How do I tell a colleague what annoys me?
      How do I say something unpleasant? | How do I prepare a performance review? | How do I react to negative feedback?
      How do I tell somebody that he smells? | How do I point out a mistake? | How do I take a compliment?
      How do I stop taking criticism personally? | What do I do when someone criticises me? | How do I deal with criticism?
      How do I respond to a bad review? | How do I tell my employee that she has to improve? | How do I correct somebody?
      How do I stay calm when I am criticized? | How do I tell people that they are wrong?
      How do I tell a friend the truth? | How do I say it honestly but politely?`,
    answer:
      'Criticism is easier to give and to take when it is about one thing that happened, not about a person. Say it soon and in private. Hear it out, say thank you, and decide later what is right about it.',
  },
  people_coaching: {
    title: 'Coaching',
    questions: `
      How do I coach somebody? | How do I help somebody to find a solution? | How do I mentor a trainee?
      What are good coaching questions? | How do I ask better questions? | How do I stop giving advice?
      How do I develop my people? | How do I make my team more independent? | What do I ask in a one-on-one?
      How do I get people to think for themselves? | How do I get my team to solve problems alone?
      How do I help an employee to improve? | How do I guide somebody without telling him what to do?
      How do I bring out the best in people? | How do I help a colleague without solving the problem for her?
      How do I empower my employees? | How do I encourage somebody? | How do I ask questions that make people think?
      How do I support the growth of my team members? | How do I coach without giving orders?`,
    answer:
      'Ask what they have tried and what they would do next, and wait for the answer. People act on the solutions that they find themselves.',
  },
  people_delegation: {
    title: 'Delegation',
    questions: `
      How do I delegate? | How do I stop doing everything myself? | How do I let go of control?
      How do I stop micromanaging? | Which tasks can I give away? | How do I trust others with my work?
      How do I share responsibility? | How do I assign work to my employees? | What should I delegate first?
      Why do I do it all myself? | How do I hand over a project? | How do I give my team more responsibility?
      How do I get help with the housework? | How do I let others take over? | How do I give up control?
      How do I hand work to a colleague? | How do I split the chores at home? | How do I decide what to delegate?
      Why do I have to do everything myself? | How do I stop supervising every step? | Should I outsource it?`,
    answer:
      'Hand over the result, not the steps: say what done looks like and why it matters, agree on when to look at it together, and keep your hands off in between.',
  },
  people_trust: {
    title: 'Trust',
    questions: `
      How do I build trust? | How do I win back trust? | How do I become more reliable? | How do I get people to trust me?
      How do I learn to trust somebody again? | How do I admit a mistake? | How do I keep my promises?
      How can I be more honest? | What do I do when I have broken a promise? | How do I know whom to trust?
      How do I earn respect? | How do I rebuild trust after a lie? | How do I show that people can count on me?
      How can people rely on me? | How do I gain the trust of my team? | How do I open up to somebody?
      How do I deal with jealousy? | How do I forgive somebody who lied to me? | How do I earn my new team's trust?
      How do I become more trustworthy? | How do I regain his trust? | How do I stop being suspicious?
      How do I repair a friendship after breaking a promise? | How do I trust again after being betrayed?
      How do I keep a secret? | How do I become more loyal? | How do I deal with gossip?`,
    answer:
      'Trust grows from small promises that are kept. Promise less, say early when something changes, and admit what went wrong before anybody asks.',
  },
  people_message: {
    title: 'Clear words',
    questions: `
      How do I get to the point? | How do I express myself clearly? | How do I explain something simply?
      How do I get my message across? | How do I keep it short? | How do I stop rambling?
      How do I avoid misunderstandings? | How do I explain a change? | How do I announce a decision?
      How do I write a good report? | How do I make myself understood? | My emails are too long, what can I do?
      How do I write shorter reports? | How do I summarize it? | How do I give clear instructions?
      How do I make my point in a meeting? | How do I stop talking in circles? | How do I communicate a difficult decision?
      How do I get people to understand me? | How do I tell my team about the changes?
      What makes a message easy to understand? | How do I present a strategy clearly? | How do I speak clearly?
      Why do people not understand me? | How do I speak more concisely? | How do I avoid jargon?
      How do I become more precise?`,
    answer:
      'Begin with what you want from them, in one sentence. Reasons come second, and only as many as they ask for.',
  },
  people_listening: {
    title: 'Listening',
    questions: `
      How can I listen better? | How do I become a good listener? | How do I show that I am listening?
      How do I let people finish? | How do I talk less? | How do I ask about feelings? | How do I show empathy?
      How do I comfort a friend? | How do I get quiet people to talk? | How can I be more attentive in a conversation?
      My wife says that I never listen, what can I do? | How do I find out what worries my team?
      How do I make sure that everybody is heard? | How do I stop giving my opinion at once?
      How do I understand my partner better? | How do I ask open questions? | How do I know whether I understood somebody?
      How do I concentrate on what people say? | How do I get my team to tell me their concerns?
      How do I let somebody talk? | How do I stop interrupting? | How do I listen without giving advice?
      How do I listen actively? | How do I become more empathetic? | How do I stay with what others say?
      How do I stop finishing other people's sentences? | How do I get shy colleagues to share their ideas?
      How do I draw out introverts?`,
    answer:
      'Stay with their story one sentence longer than feels natural, and say back what you heard before you add anything.',
  },
  people_family: {
    title: 'Family and friends',
    questions: `
      How can I be closer to my friends? | How do I make new friends? | What can I do when I feel lonely?
      How can I have more time for my kids? | How do I get along with my parents? | How do I improve my relationship?
      How do I find a partner? | How do I become a better father? | How can I be a good mother?
      How do I get to know people? | How do I keep a friendship alive? | How do I make friends in a new city?
      How do I talk to my teenage son? | How do I save my marriage? | How do I reconnect with an old friend?
      How do I start a conversation with a stranger? | How do I support my sister? | How do I make small talk?
      How do I become a better partner or friend? | How do I spend quality time with my children? | How do I find love?
      How do I deal with homesickness? | How do I stay in touch? | How do I deal with loneliness?
      How do I get along with my in-laws? | How do I meet people? | How do I start dating? | How do I feel less isolated?`,
    answer: 'Closeness grows from small, regular contact. Be the one who writes first, and suggest a time.',
  },
  people_loss: {
    title: 'Loss',
    questions: `
      How do I cope with grief? | How long does grief last? | How do I get through the funeral?
      How do I deal with my grief? | How do I go on after a loss? | How do I mourn?`,
    answer:
      'Grief keeps no schedule. Expect less of yourself for a while, and let people who knew them keep you company.',
  },
  people_conflict: {
    title: 'Conversations',
    questions: `
      How do I handle a conflict? | How do I deal with difficult people? | How do I apologize?
      How do I stop arguing with my partner? | How do I start a difficult conversation? | How do I resolve a dispute?
      What do I do when we disagree? | How do I tell somebody that I am angry? | How do I say sorry?
      How do I make peace with my neighbor? | What do I do when somebody yells at me? | How do I confront somebody?
      How do I talk to a colleague who ignores me? | My flatmate never cleans, how do I bring it up?
      How do I deal with a bully at work? | How do I clear the air? | How do I disagree politely?
      How do I stop fighting with my brother? | How do I make up with a friend? | How do I deal with an angry customer?
      How do I have a hard talk with my boss? | How do I bring up a touchy subject? | How do I stay fair in an argument?
      How do I deal with somebody who talks behind my back? | How do I solve a conflict in my team?
      How do I deal with a rude colleague? | How do I reconcile with my father? | How do I calm a heated argument?
      How do I avoid a fight? | How do I let go of a grudge? | How do I mediate between two colleagues?
      What do I do when somebody insults me?`,
    answer:
      'Wait until you are calm, say what you saw and how it affected you, and then ask how it looked from their side.',
  },
};

/** Nobody advises on these. The parser learns from them what else has nothing to do with the subjects above. */
export const EVERYDAY_QUESTIONS = `
  What should I do? | Why is that? | What is the capital of Mongolia? | How long do I boil an egg?
  My printer says paper jam, what now? | How many legs does a lobster have? | Can I wash a wool jumper at 40 degrees?
  Who won the World Cup in 1974? | What is 17 percent of 2350? | How do I change a bike tire?
  Is a tomato a fruit or a vegetable? | How do I connect a speaker to my TV? | What time is it in Tokyo?
  Who invented the zip? | Can you give me a recipe for banana bread? | How far away is the moon?
  What does the red light on my boiler mean? | Why is the sky blue? | How do I get red wine out of a carpet?
  Who painted the Mona Lisa? | What is the difference between a crocodile and an alligator?
  When do I plant out my tomatoes? | How many cups are in a liter? | Does the number 7 bus go to the airport?
  Why does my router keep blinking? | What is the plural of octopus? | Which planet has the most rings?
  How do I remove a stripped screw? | How do I convert a PDF to Word? | What year did the Titanic sink?
  Will it rain this afternoon? | How do I fold a fitted sheet? | What is the exchange rate for Swiss francs?
  Who wrote Wuthering Heights? | What size drill bit do I need? | How deep is the ocean?
  What are the ingredients of a margarita? | How do I delete a column in a spreadsheet?
  Which wood is best for a garden bench? | Do penguins have knees? | How do I unclog the kitchen sink?
  What is the speed limit on French motorways? | How do I say good evening in Portuguese?
  Which battery goes into a car key? | How many bones does a grown-up have? | What is the chemical symbol for tin?
  How do I tie a bow tie? | How do I descale a kettle with vinegar? | What is the name of the actor who played the butler?
  What does HTTP stand for? | How much water does a cactus need? | Where do I find the serial number on my washing machine?
  How do I hang wallpaper? | What is the longest river in Europe? | How do I reset my phone to factory settings?
  What are the rules of backgammon? | Which stamp do I need for a letter to Norway? | What do hedgehogs eat?
  Where do I report a broken street light? | When should I cut the roses back? | How do I make a paper plane?
  How long can cooked rice stay in the fridge? | What does a locksmith charge on a Sunday?
  How do I get rid of the smell of fish? | Why do cats bring in dead mice? | How long can I leave my car at the station?
  Can a roof rack stay on all year? | Do you speak Polish? | How do I close my old bank account?
  How much does a plumber cost? | When is the last train to Bristol? | Can I return a gift without a receipt?
  How do I get to the airport? | How do I get a passport? | How do I open a jar of pickles? | How do I start the dishwasher?
  How do I find a plumber? | How do I make pancakes? | How do I change my password? | How do I keep bananas fresh?
  How do I build a shelf? | How do I stop a tap from dripping? | How do I set the clock on my oven?
  How do I cancel my subscription? | How do I take a screenshot? | How do I read a barcode?
  Should I take the tablets with milk? | How often do I take this medicine? | What is the best cure for a cold?
  Do I need a visa? | When is the best time to visit Japan? | Who can I ask about my taxes? | How can I find a cheap hotel?
  Where can I buy a map? | Can I get a refund? | Who pays for the repair? | Can I bring my dog? | Which name suits a kitten?
  Is it bad to reheat spinach? | Can you explain how magnets work? | Do I paint the wall before or after the floor?
  Can you tell me the way to the museum? | What is the cheapest flight to Rome? | What is a fair price for a used car?
  Are potatoes vegetables? | Why do my tomatoes turn yellow? | Does my ticket work on the tram?
  Is there a pharmacy near here? | What should I pack for a week in Spain? | Can I give my dog an apple?`;
