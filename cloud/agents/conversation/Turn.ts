import type { Reading } from '../parser/createParser';
import type { Conversation, Mood, ReplyItem } from './Conversation';
import { chooseLine, type Wish } from './chooseLine';
import type { Scene } from './Scene';

/** A reply in the making, with the conversation as it will be afterwards. */
export class Turn {
  readonly scene: Scene;
  readonly conversation: Conversation;
  readonly reply: ReplyItem[] = [];
  /** Of the answer that this turn replies to. */
  reading?: Reading;
  /** Told to the app, which picks its tab and its animation by it. */
  intent?: string;

  constructor(scene: Scene, before: Conversation) {
    this.scene = scene;
    this.conversation = { ...before, said: [...before.said] };
  }

  /** Whether a text, alone or within a longer one, is still unsaid in this session. */
  isFresh = (text: string) => !this.said().some((said) => said.includes(text));

  add(item: ReplyItem) {
    this.reply.push(item);
    this.conversation.said.push(item.text);
  }

  addText(text: string, utteranceClass: string) {
    this.add({ text, attachment: { utterance_class: utteranceClass } });
  }

  /** Keeps silent rather than repeat itself. */
  say(utteranceClass: string, mood?: Mood) {
    const line = this.choose({ classes: [utteranceClass], except: this.said(), mood });
    if (line) this.add(line);
    return line;
  }

  /** For what has to be heard: repeats itself rather than keep silent, and takes `words` where no line is left. */
  insist(utteranceClass: string, words: string) {
    const classes = [utteranceClass];
    const line = this.choose({ classes, except: this.said() }) ?? this.choose({ classes, except: [] });
    // The text alone: a line may be stored with an event that ends the chat.
    this.addText(line?.text ?? words, utteranceClass);
  }

  /** A question has to come, so when its class is used up, an earlier one is asked again. */
  ask(utteranceClass: string | string[], detour?: Conversation['detour']) {
    const classes = [utteranceClass].flat();
    const previous = this.conversation.question?.text ?? '';
    const question =
      this.choose({ classes, except: this.said() }) ??
      this.choose({ classes, except: [previous] }) ??
      this.choose({ classes, except: [] });
    if (question) this.add(question);
    Object.assign(this.conversation, { question, detour });
    return question;
  }

  /** Asks on, unless that would only repeat what was asked lately. */
  followUp(utteranceClass: string, followUpClasses: string[] = []) {
    const except = [...this.scene.saidLately, ...this.said()];
    const question = this.choose({ classes: [utteranceClass], followUpClasses, except });
    if (!question) return undefined;
    this.add(question);
    Object.assign(this.conversation, { question, detour: 'followUp' });
    return question;
  }

  private said() {
    return [...this.scene.saidInDialogue, ...this.conversation.said];
  }

  private choose({ mood = this.conversation.mood, ...wish }: Omit<Wish, 'mood'> & { mood?: Mood }) {
    const { commitment } = this.conversation;
    return chooseLine(this.scene, { ...wish, mood, commitment, intent: this.reading?.intent });
  }
}
