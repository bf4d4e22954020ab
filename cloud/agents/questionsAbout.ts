import { readConcern } from './concern/readConcern';
import { moodOf } from './conversation/Conversation';
import { filledIn, suits } from './conversation/chooseLine';
import type { Line, Scene } from './conversation/Scene';
import type { Parser } from './parser/createParser';
import { commandOf } from './parser/readAnswer';
import { keywordsOf } from './parser/words';
import { isOpenQuestion } from './questionClasses';

const SUBJECT = '{subject}';
const STORY_CLASS = 'utter_ask_story';

/**
 * The questioning function: first the follow-up questions of the story's intent, then those that pick up one of
 * its words, then general ones. The app takes the first that it has not asked yet.
 */
export function questionsAbout(story: string, scene: Scene) {
  // Without a question the app turns to the agent, which knows how to take care. A short answer comes with its question.
  const command = commandOf(story.split('? ').at(-1) ?? '');
  const isForAgent = /^(goodbye|refuse|needHelp)$/.test(command ?? '');
  if (scene.isInConfidence || readConcern(story) || isForAgent) return { output: { questions: [] } };
  const reading = scene.parse(story);
  const { intent } = reading;
  const lines = scene.lines.filter(
    (line) => isOpenQuestion(line.utterance_class) && suits(line, scene, { intent, mood: moodOf(reading) }),
  );
  const subject = tellingWord(story, scene.parse);
  const general = lines.filter((line) => line.utterance_class === STORY_CLASS);
  const quotes = ({ template }: Line) => template.text.includes(SUBJECT);
  const fitting = [
    ...lines.filter((line) => line.intents?.includes(intent)),
    ...(subject ? general.filter(quotes) : []),
    ...general.filter((line) => !quotes(line)),
  ];
  const questions = fitting.flatMap(({ template }) => {
    const text = filledIn(template.text, scene);
    const statement = template.attachment?.explanation ?? '';
    return text ? { markdown: text.replace(SUBJECT, `**${subject}**`), statement } : [];
  });
  return { output: { questions } };
}

/** The word that gives the story its topic. */
function tellingWord(story: string, parse: Parser) {
  const { topic } = parse(story);
  return topic && keywordsOf(story).find((word) => parse(word).topic === topic);
}
