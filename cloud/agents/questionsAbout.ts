import type { Line } from './conversation/Scene';
import { type Audience, isMeantFor } from './isMeantFor';
import type { Parser } from './parser/createParser';
import { speaksOfSelfHarm } from './parser/readAnswer';
import { keywordsOf } from './parser/words';

const SUBJECT = '{subject}';
const STORY_CLASS = 'utter_ask_story';

/**
 * The questioning function: first the follow-up questions of the story's intent, then those that pick up one of
 * its words, then general ones. The app takes the first that it has not asked yet.
 */
export function questionsAbout(story: string, allLines: Line[], parse: Parser, audience: Audience) {
  // Without a question the app turns to the agent, which points to help.
  if (speaksOfSelfHarm(story)) return { output: { questions: [] } };
  const { intent } = parse(story);
  const followsIntent = (line: Line) => !!line.intents?.includes(intent);
  const lines = allLines.filter((line) => isMeantFor(line, audience, followsIntent(line)));
  const subject = tellingWord(story, parse);
  const general = lines.filter((line) => line.utterance_class === STORY_CLASS);
  const quoting = general.filter(({ template }) => template.text.includes(SUBJECT));
  const fitting = [
    ...lines.filter(followsIntent),
    ...(subject ? quoting : []),
    ...general.filter((line) => !quoting.includes(line)),
  ];
  const questions = fitting.map(({ template }) => ({
    markdown: template.text.replace(SUBJECT, `**${subject}**`),
    statement: template.attachment?.explanation ?? '',
  }));
  return { output: { questions } };
}

/** The word that gives the story its topic. */
function tellingWord(story: string, parse: Parser) {
  const { topic } = parse(story);
  return topic && keywordsOf(story).find((word) => parse(word).topic === topic);
}
