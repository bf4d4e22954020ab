import type { TipsByModule } from './TipDraft';

export const BALANCE_TIPS: TipsByModule = {
  recovery: {
    topics: ['health_recovery', 'health_sleep', 'mind_stress'],
    tips: [
      [
        'Take a Real Break',
        'A break restores you when it is unlike the work. After a screen, that means no screen: stand up, look into the distance, go outside or talk to someone.',
        ['Scrolling is not resting.', 'Short breaks work best before you are tired.'],
        ['I will take ten minutes outside.', 'I will eat lunch away from my desk.'],
      ],
      [
        'Write Your Recharge List',
        'When you are exhausted you cannot think of what would help, so you take what is nearest. Write it down now: three things for five minutes, three for an hour, three for a day.',
        ['Tired people choose badly, so choose ahead.', 'What refills you is personal.'],
        ['I will list what really recharges me.', 'I will do one thing from that list today.'],
      ],
      [
        'Lower the Bar on Tired Days',
        'After a short night, do not try to run the usual day on half the fuel. Get daylight early, do the one thing that matters, and leave big decisions for tomorrow.',
        ['Rest does not have to be earned.', 'Problems look larger when you are tired.'],
        ['I will pick just one task for a tired day.', 'I will go to bed half an hour earlier.'],
      ],
    ],
  },
  boundaries: {
    topics: ['health_boundaries', 'health_balance', 'work_workload'],
    tips: [
      [
        'Buy Yourself a Pause',
        'Most regretted yeses are said within three seconds. Make "Let me check and get back to you" your standard answer, and ask yourself what would have to give way.',
        ['Every yes is a no to something else.', 'A pause lets you answer honestly.'],
        ['I will say "let me check" before I agree.', 'I will ask what I would have to drop.'],
      ],
      [
        'A Friendly, Short No',
        'Thank them, decline, and offer what you can do, if anything. Skip the long explanation: each reason you give is something to negotiate with.',
        ['A clear no is kinder than a resentful yes.', 'Guilt does not mean that you did wrong.'],
        ['I will decline one request kindly.', 'I will offer a smaller yes instead.'],
      ],
      [
        'Close the Workday',
        'Work expands into any evening that has no door. At a fixed time, write down where you stopped and what comes first tomorrow, then shut the laptop and change rooms.',
        ['An ending ritual tells the mind to let go.', 'People adapt to the limits that you keep.'],
        ['I will stop work at the time I planned.', 'I will keep work messages out of my evening.'],
      ],
    ],
  },
  calm: {
    topics: ['mind_stress'],
    tips: [
      [
        'Breathe Out Longer',
        'Breathe in for a count of four and out for six, five times over. A long breath out slows the pulse, and it can be done unnoticed in any meeting.',
        ['The body can calm the mind.', 'One minute is enough to feel a change.'],
        ['I will take five slow breaths when stress rises.', 'I will breathe once before I reply.'],
      ],
      [
        'Know Your Early Signs',
        'Stress announces itself: a tight jaw, raised shoulders, a sharper tone. Find your first sign and treat it as a cue to pause, while a small pause is still enough.',
        ['Stress is easier to steer when caught early.', 'Naming a feeling turns it down.'],
        ['I will check my shoulders three times today.', 'I will name what I feel when I tense up.'],
      ],
      [
        'Give Worry an Appointment',
        'Set aside ten minutes a day to worry on paper, with a next step for whatever has one. When a worry turns up at another time, tell it when you are available.',
        ['Written worries stop circling.', 'Postponing a worry is easier than banning it.'],
        ['I will write my worries down for ten minutes.', 'I will find a next step for one of them.'],
      ],
    ],
  },
  movement: {
    topics: ['health_movement'],
    tips: [
      [
        'The Ten-Minute Walk',
        'You need neither gear nor a free hour. Ten brisk minutes lift mood and attention for a good while after. Put them where your day usually sags.',
        ['A little movement is far better than none.', 'Energy comes from spending some.'],
        ['I will walk for ten minutes after lunch.', 'I will take one call on my feet.'],
      ],
      [
        'Pick What You Enjoy',
        'The best exercise is the one that you will still do in March. Think of what you liked as a child, try a few things and bring a friend.',
        ['Fun lasts longer than discipline.', 'Company makes you show up.'],
        ['I will try one kind of exercise for fun.', 'I will ask a friend to join me.'],
      ],
      [
        'Break Up the Sitting',
        'Long sitting makes you stiff and dull, whatever you do in the evening. Let ordinary things get you up: a small glass to refill, the stairs, a stretch after each meeting.',
        ['Frequent beats strenuous.', 'Surroundings can do the reminding.'],
        ['I will stand up once every hour.', 'I will take the stairs today.'],
      ],
    ],
  },
  evening_routine: {
    topics: ['health_sleep'],
    tips: [
      [
        'Put the Day on Paper',
        'The mind rehearses open tasks at night for fear of losing them. An hour before bed, write down what is unfinished and its next step. Then it is kept, and you need not keep it.',
        ['A written plan lets the mind stand down.', 'Night is a poor time to solve things.'],
        ['I will write tomorrow’s list after dinner.', 'I will keep a notepad by my bed.'],
      ],
      [
        'The Same Three Steps',
        'Sleep cannot be ordered, only invited. Dim the lights, put the screens away and do something slow, in the same order each night, until the order itself makes you yawn.',
        ['Repetition tells the body that sleep is near.', 'Bright light keeps you awake.'],
        ['I will put screens away 30 minutes before bed.', 'I will read a few pages in dim light.'],
      ],
      [
        'Anchor the Morning',
        'A good night starts with getting up at a steady time and seeing daylight soon after. If you lie awake for long, get up and do something dull until you are sleepy. If that goes on for weeks, see a doctor.',
        ['A steady waking time sets your inner clock.', 'Trying hard to sleep keeps you awake.'],
        ['I will get up at the same time tomorrow.', 'I will skip coffee after lunch.'],
      ],
    ],
  },
  unplugging: {
    topics: ['health_unplugging', 'health_balance', 'work_focus'],
    tips: [
      [
        'Give Your Phone a Home',
        'A phone in your pocket is checked; a phone on the hall shelf is visited. Give it a fixed place away from the table and the bed, and get a plain alarm clock.',
        ['A few steps of distance break the reflex.', 'The first and last minutes shape the day.'],
        ['I will charge my phone outside the bedroom.', 'I will keep one meal free of screens.'],
      ],
      [
        'Let Only People Ring',
        'Go through your notifications once and keep those that come from a person who needs you soon. Move the endless feeds off the first screen, or log out of them.',
        ['Most notifications serve the app, not you.', 'A little friction brings back the choice.'],
        ['I will turn off all but essential notifications.', 'I will remove one app from my home screen.'],
      ],
      [
        'Have Something Better Ready',
        'Scrolling fills a need: rest, company, escape from a dull task. Ask which it is, and keep something within reach that meets it better.',
        ['A habit is easier to replace than to remove.', 'Boredom passes if you let it.'],
        ['I will ask what I need before I unlock my phone.', 'I will put a book where I usually scroll.'],
      ],
    ],
  },
};
