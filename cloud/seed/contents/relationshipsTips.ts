import type { TipsByModule } from './TipDraft';

export const RELATIONSHIPS_TIPS: TipsByModule = {
  listening: {
    topics: ['people_listening', 'people_conflict', 'people_family'],
    tips: [
      [
        'Say It Back First',
        'Before you reply, sum up what you heard and ask whether you have it right. About half of the time you will be corrected, and that correction is the real conversation.',
        ['People listen once they feel heard.', 'Understanding is not the same as agreeing.'],
        ['I will sum up before I answer.', 'I will ask whether I understood correctly.'],
      ],
      [
        'Count to Three',
        'When someone stops talking, wait for three seconds. The first thing people say is what they had prepared. What comes after the pause is what they think.',
        ['Silence invites the real answer.', 'Your reply can wait a breath.'],
        ['I will pause before I reply.', 'I will ask "what else?" once today.'],
      ],
      [
        'Help or an Ear?',
        'Advice given to someone who wanted comfort feels like being brushed off. Simply ask: do you want ideas, or shall I just listen? Then put the phone away and do that.',
        ['Not every problem is a request for a fix.', 'Attention is visible.'],
        ['I will ask what kind of support is wanted.', 'I will keep my phone out of sight when we talk.'],
      ],
    ],
  },
  coaching: {
    topics: ['people_coaching', 'people_team'],
    tips: [
      [
        'Ask What They Have Tried',
        'When someone brings you a problem, they have usually thought about it for longer than you will. Ask what they have tried and what they would do if you were away.',
        ['Quick answers teach people to come back.', 'The owner of a problem knows it best.'],
        ['I will ask a question before I advise.', 'I will let someone try their own idea.'],
      ],
      [
        'One Short Question',
        'A good question is short, begins with "what" or "how", and has no advice hidden in it. "Have you thought of…" is advice. "What is the hardest part?" is a question.',
        ['Open questions make people think.', 'One question at a time is enough.'],
        ['I will ask one open question and wait.', 'I will catch advice dressed as a question.'],
      ],
      [
        'End with Their Next Step',
        'A good talk evaporates unless it lands somewhere. Close by asking what they will do and by when, and what they found useful. Then remember to ask how it went.',
        ['People keep the plans they made themselves.', 'Following up shows that you meant it.'],
        ['I will close a talk by asking for the next step.', 'I will follow up within a week.'],
      ],
    ],
  },
  feedback: {
    topics: ['people_feedback', 'people_team', 'people_conflict'],
    tips: [
      [
        'What You Saw, What It Did',
        'Name the situation, the behavior and its effect: "In today’s call you cut in twice, and Ana stopped contributing." Leave out what you think it says about them. Then ask for their view.',
        ['Behavior can be changed; labels only hurt.', 'Feedback is best while it is fresh.'],
        ['I will describe one behavior and its effect.', 'I will raise my concern within two days.'],
      ],
      [
        'Make Praise Specific',
        '"Great job" is pleasant and teaches nothing. Say what exactly was good and why it mattered, and the person can do it again on purpose.',
        ['Specific praise gets repeated.', 'People hear criticism better from those who notice the good.'],
        ['I will give one specific compliment today.', 'I will praise an effort that nobody saw.'],
      ],
      [
        'Ask for One Thing',
        '"Any feedback?" gets you "All fine". Ask for one thing that you could do better next time, wait through the silence, and answer only with thanks.',
        ['A narrow question gets an honest answer.', 'Defending yourself ends the feedback.'],
        ['I will ask for one thing I could do better.', 'I will say only thank you when I hear it.'],
      ],
    ],
  },
  trust: {
    topics: ['people_trust', 'people_team', 'people_family'],
    tips: [
      [
        'Keep the Small Promises',
        '"I will send it tonight" is a promise, though it does not sound like one. People judge whether they can count on you by these. Write them down, and make fewer.',
        ['Trust is built in small moments.', 'Promising less makes you more reliable.'],
        ['I will write down every promise I make today.', 'I will settle one overdue promise.'],
      ],
      [
        'Bring Bad News Early',
        'A delay announced on Monday is a change of plan. The same delay found out on Friday is a breach. Speak up as soon as you know, and say what you will do about it.',
        ['Surprises damage trust more than mistakes do.', 'An apology needs no "but".'],
        ['I will say early when I will be late.', 'I will admit one mistake without excuses.'],
      ],
      [
        'Go First',
        'Closeness waits for someone to take a small risk: to ask for help, to admit a doubt, to write after a long silence. The other person is usually waiting too.',
        ['Trust given tends to be returned.', 'Old friends are glad to hear from you.'],
        ['I will write to a friend I miss.', 'I will ask someone for a small favor.'],
      ],
    ],
  },
  delegation: {
    topics: ['people_delegation', 'people_team', 'work_workload'],
    tips: [
      [
        'Hand Over the Result',
        'Describe what done looks like, why it matters and which limits apply. Leave the route to them. Ask them to say it back, so that you find the gaps now and not at the deadline.',
        ['Delegate outcomes, not steps.', 'Context lets people decide well.'],
        ['I will hand over one whole task.', 'I will explain why the task matters.'],
      ],
      [
        'Agree When to Check In',
        'Hovering and vanishing are both ways of having no agreement. Fix one or two dates for a look at the work, and stay out of it in between.',
        ['Planned check-ins replace hovering.', 'Early drafts are cheap to correct.'],
        ['I will set a check-in date when I delegate.', 'I will stay out of it until then.'],
      ],
      [
        'Let Different Be Fine',
        'They will not do it as you would. Before you correct something, ask whether it is wrong or only different. Each time you redo their work, you teach them to try less.',
        ['Different is not the same as worse.', 'Teaching is slow once and fast afterwards.'],
        ['I will leave good-enough work as it is.', 'I will give feedback instead of fixing it.'],
      ],
    ],
  },
  conflict: {
    topics: ['people_conflict'],
    tips: [
      [
        'Prepare Your First Sentence',
        'Hard conversations tend to end the way they begin. Open with what you both want and what you noticed, not with a charge: "I want us to work well together, and yesterday left me uneasy."',
        ['A soft start keeps the other person listening.', 'Small tensions are easier to talk about.'],
        ['I will write down my opening sentence.', 'I will ask for a quiet moment to talk.'],
      ],
      [
        'Look for the Need',
        'When you disagree, two positions can be irreconcilable while the needs behind them are not. Ask what makes this important to them, and say what makes it important to you.',
        ['Behind each position is something a person cares about.', 'Curiosity lowers the heat.'],
        ['I will ask why it matters to them.', 'I will state my need without blame.'],
      ],
      [
        'Take a Break in Time',
        'With a racing pulse nobody listens. When an argument heats up, say that you need twenty minutes and when you will be back. Then walk instead of rehearsing your case.',
        ['An angry brain cannot solve problems.', 'A pause needs a promise to return.'],
        ['I will call a pause when I get heated.', 'I will come back and own my part.'],
      ],
    ],
  },
};
