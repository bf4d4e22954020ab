/*
 * Holds the texts of short tips on focus, priorities, habits, strengths, planning and getting
 * started, as plain data without logic. The entries are merged with the other tip collections in
 * contents.ts, which looks them up by module value and turns each tuple into a record. The topics
 * of an entry apply to all its tips, and also to the articles of the same module, so changing one
 * affects more than the texts beside it.
 */
import type { TipsByModule } from './TipDraft';

/**
 * Each tuple is title, text, explanation, actions. The last two are both lists of strings, so
 * swapping them is easy to overlook. Order within a module counts: the first tip alone receives
 * the topic classes, and the first two are also marked for general searches. For strengths, three
 * topics give the first tip 24 classes, and all its tips the words work, strengths, career, mind
 * and confidence. 'Put Distractions Out of Reach' has 29 characters and index 1, so it is promoted
 * on wednesday (30 % 7 = 2) and starts with 3 votes (1 + 29 % 9).
 */
export const ENGAGEMENT_TIPS: TipsByModule = {
  focus: {
    topics: ['work_focus'],
    tips: [
      [
        'One Task, One Timer',
        'Choose a single task, close all else and set a timer for 25 minutes. When your mind offers something more urgent, note it on a slip of paper and return. Stop when the timer rings, even if it is going well.',
        ['Every switch leaves some attention behind.', 'An end in sight makes it easier to stay.'],
        ['I will work on one task for 25 minutes.', 'I will park stray thoughts on a note.'],
      ],
      [
        'Put Distractions Out of Reach',
        'Resisting a phone takes a little effort every minute, even when you win. Put it in another room, quit the chat program and look at messages at times that you choose.',
        ['Distance works better than willpower.', 'Few messages cannot wait for an hour.'],
        ['I will put my phone in another room for an hour.', 'I will check messages at three set times.'],
      ],
      [
        'Leave Yourself a Trail',
        'You cannot prevent all interruptions, but you can make them cheap. Before you turn to the person at your desk, take ten seconds to write down your very next step. You will find your way back at once.',
        ['The way back costs more than the interruption.', 'A note lets your mind let go.'],
        ['I will note my next step before I switch.', 'I will tell my team when I need quiet.'],
      ],
    ],
  },
  prioritizing: {
    topics: ['work_workload'],
    tips: [
      [
        'Choose Before the Inbox Does',
        'Your inbox is a list of other people’s priorities. Before you open it, finish the sentence "Today counts if I…" and give that thing your first good hour.',
        ['The urgent is loud and the important is quiet.', 'One clear priority beats five.'],
        ['I will pick my top task before I read email.', 'I will give it my first good hour.'],
      ],
      [
        'Keep a Not-Now List',
        'A priority is only real when something else gives way. Move what will not happen this week to a list of its own, and tell whoever is waiting. Look at it on Friday: some of it will have solved itself.',
        ['Choosing means leaving something undone.', 'An early no is kinder than a late one.'],
        ['I will move three tasks to a not-now list.', 'I will tell someone early what has to wait.'],
      ],
      [
        'Empty Your Head',
        'Feeling overwhelmed is often ten tasks circling so fast that they look like a hundred. Write them all down, mark those with a real deadline and start with one.',
        ['A list is calmer than a head full of tasks.', 'Fewer things are urgent than feel urgent.'],
        ['I will write down everything that is open.', 'I will ask which deadline is really fixed.'],
      ],
    ],
  },
  habits: {
    topics: ['growth_habits'],
    tips: [
      [
        'Make It Two Minutes',
        'One page, one stretch, one sentence. A habit has to exist before it can grow, so make it small enough for your worst day. You may always do more, but you never have to.',
        ['Showing up matters more than the amount.', 'A habit must fit your worst day.'],
        ['I will shrink my habit to two minutes.', 'I will do the small version even when tired.'],
      ],
      [
        'Tie It to a Routine',
        '"More often" never comes. "After I pour my coffee" comes every morning. Choose something that you already do without fail and let it be the cue.',
        ['A habit needs a cue more than a reason.', 'Old routines can carry new ones.'],
        ['I will attach my habit to my morning coffee.', 'I will lay out what I need the night before.'],
      ],
      [
        'Never Miss Twice',
        'Missing a day does next to nothing to a habit. Deciding that it is now ruined does. Treat the day after a miss as the most important one, and make it easy.',
        ['One miss is an accident, not a trend.', 'Coming back is the real skill.'],
        ['I will restart my habit today.', 'I will make a plan for busy days.'],
      ],
    ],
  },
  strengths: {
    topics: ['work_strengths', 'work_career', 'mind_confidence'],
    tips: [
      [
        'Follow the Energy',
        'For one week, mark each task with a plus or a minus: did you have more energy afterwards, or less? The pluses point to your strengths more reliably than any test.',
        ['A strength is what leaves you stronger.', 'Being good at it is not enough.'],
        ['I will note which tasks give me energy.', 'I will do one of them first tomorrow.'],
      ],
      [
        'Ask Three People',
        'What comes easily to you does not look like a talent from inside. Ask three people for a moment in which they saw you at your best, and look for what the stories share.',
        ['Your talents are hardest to see from inside.', 'Stories tell more than adjectives.'],
        ['I will ask someone when I was at my best.', 'I will look for the pattern in their answers.'],
      ],
      [
        'Bring a Strength to a Chore',
        'If you are curious, turn the dull report into a question. If you are sociable, do it with someone. Most tasks can be done in more than one way, and one of them is yours.',
        ['You can reshape a task without changing jobs.', 'Strengths grow by being used in new places.'],
        ['I will use a strength on a dull task.', 'I will offer to swap a task with someone.'],
      ],
    ],
  },
  time_blocks: {
    topics: ['work_planning', 'work_focus', 'work_workload'],
    tips: [
      [
        'Book Your Best Hours',
        'Find the two hours in which you think best and put them in the calendar before anyone else does. Name the block after its result, such as "draft chapter two".',
        ['What has no time does not happen.', 'Not all hours are worth the same.'],
        ['I will block 90 minutes for tomorrow.', 'I will name each block after its result.'],
      ],
      [
        'Bundle the Small Stuff',
        'Ten small tasks spread over a day can ruin all of it. Collect them and clear them in one go, at an hour when you are too tired for anything deep.',
        ['Scattered tasks cost more than their minutes.', 'Low energy is fine for shallow work.'],
        ['I will do my small tasks in one batch.', 'I will move my meetings next to each other.'],
      ],
      [
        'Plan for the Unplanned',
        'A calendar without gaps breaks at the first surprise. Leave a fifth of the day open. When a block is knocked over, move it instead of deleting it.',
        ['Things take longer than we expect.', 'A moved block is still a kept promise.'],
        ['I will leave an hour unplanned.', 'I will rebook any block that I lose.'],
      ],
    ],
  },
  first_step: {
    topics: ['growth_starting'],
    tips: [
      [
        'Five Minutes, Then You May Stop',
        'Dread peaks just before the start and falls quickly after it. Agree with yourself on five minutes, and mean it when you say that you may stop. Mostly you will not want to.',
        ['Motivation follows action.', 'Starting feels worse than doing.'],
        ['I will give my dreaded task five minutes.', 'I will start before I feel ready.'],
      ],
      [
        'Name the Next Physical Action',
        'Nobody can "do taxes". Anybody can fetch the blue folder. If a task has sat on your list for days, it is probably not a task yet. Rewrite it as something that a camera could film.',
        ['Vague tasks get postponed.', 'The next step is always small.'],
        ['I will rewrite one task as a physical action.', 'I will do that action right away.'],
      ],
      [
        'Write the Bad Version',
        'Sometimes we put things off because they have to be good. So set out to make a poor first draft on purpose. Improving something is much easier than creating it.',
        ['Procrastination is often perfectionism in hiding.', 'You cannot edit an empty page.'],
        ['I will make a rough first version today.', 'I will show a draft before it is polished.'],
      ],
    ],
  },
};
