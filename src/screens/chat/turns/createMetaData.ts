import type { AgentMetadata } from '@/features/conversation/agent/wire';
import type { Tab } from '../session/Chat';
import { isControlWord } from '../transcript/isControlWord';
import { cutIntoOneSentence } from './cutIntoOneSentence';

interface Context {
  tab: Tab;
  /** The person's earlier texts of this visit. */
  history: string[];
  /** The class of the question that is being answered. */
  utteranceClass?: string;
}

/** What goes to the agent with an answer, and the history for the next one. */
export function createMetaData(text: string, { tab, history, utteranceClass }: Context) {
  if (isControlWord(text)) return { metadata: { utteranceClass } as AgentMetadata, history };

  const isMentor = tab === 'Mentor';
  const nextHistory = history.includes(text) ? history : [...(isMentor ? history : []), text];
  const metadata: AgentMetadata = {
    mode: tab,
    textPromptHistory: isMentor ? nextHistory : history,
    textPrompt: unlessShort(isMentor ? text : cutIntoOneSentence(text)),
    extraPrompt: unlessShort(isMentor ? mentorPrompt(text, history) : text),
    utteranceClass,
  };
  return { metadata, history: nextHistory };
}

const unlessShort = (prompt: string) => (prompt.length > 5 ? prompt : undefined);
const asWish = (text: string) => text.replace('I want ', 'to ').replace('.', ' ');

function mentorPrompt(text: string, history: string[]) {
  if (history.length === 0) return asWish(text);
  const earlier = (history.length > 3 ? history.slice(-1) : history).map(asWish).reverse();
  return asWish(`first ${text}, and consider ${earlier.join(', and maybe ')}`);
}
