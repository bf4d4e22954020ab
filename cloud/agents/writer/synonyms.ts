/** The words of a row can stand for each other. A row keeps to one word class and form, so that sentences stay whole. */
const ROWS = `
  focus, concentration, attention | workload, task list, to-do list | career, working life, professional path
  motivation, drive, willpower | habits, routines, rituals | habit, routine, ritual | learning, studying
  direction, orientation, purpose | stress, pressure, tension | confidence, self-belief, self-assurance
  outlook, attitude, mood | health, fitness, wellbeing | balance, equilibrium | colleagues, coworkers, teammates
  colleague, coworker, teammate | boss, manager, supervisor | conversations, talks, discussions
  conversation, discussion | argument, quarrel, dispute | meetings, appointments | meeting, appointment
  emails, messages | kids, children | family, relatives | goal, target | goals, aims | task, assignment
  tasks, assignments | problem, difficulty | obstacle, hurdle | decision, choice | mistake, slip-up | energy, strength
  deadline, due date | progress, headway | moment, situation | distractions, interruptions | advice, guidance
  boundaries, limits | phone, smartphone | job, position | exam, test | grief, sorrow | rest, recovery, downtime
  tired, exhausted, worn out | happy, glad, cheerful | sad, unhappy | stressed, tense, overwhelmed
  nervous, anxious, worried | afraid, scared | angry, annoyed, upset | calm, relaxed | grateful, thankful
  great, wonderful, fantastic | terrible, awful, horrible | difficult, hard, tough | important, essential
  small, tiny | big, large | busy, hectic | lonely, alone | stuck, trapped | sick, ill | proud, pleased
  badly, poorly | often, frequently | usually, normally, mostly | really, truly | maybe, perhaps
  finish, complete | finished, completed, wrapped up | start, begin | notice, observe | noticed, observed
  handle, deal with, cope with | achieve, accomplish | achieved, accomplished | enjoyed, loved | choose, pick
  postponing, putting off, delaying | improve, strengthen | stay, remain
  I will, I am going to | I want to, I would like to | I have to, I need to | I should, I ought to
  how can I, how do I, how could I | would you like to, do you want to | a lot of, plenty of, lots of
  I am, I'm | cannot, can't | do not, don't | did not, didn't | it is, it's | what is, what's
`;

export const SYNONYMS = ROWS.trim()
  .split(/\s*[|\n]\s*/)
  .map((row) => row.split(', '));

export const synonymsOf = (word: string) =>
  SYNONYMS.find((row) => row.includes(word))?.filter((other) => other !== word) ?? [];
