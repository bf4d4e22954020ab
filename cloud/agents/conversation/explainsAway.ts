import { wordsOf } from '../parser/words';

/** "It's an expression" explains the person's own words. "He says it was a joke" does not. */
const EXPLANATION =
  /^((sorry|no|oh|omg|haha|lol|relax|calm down|come on|mate|for (heaven|god) sake|obviously) )*((it|that|this|i)( is| was| am)? )?((just|only|obviously|clearly) )*(an? )?(expression|figure of speech|saying|metaphor|idiom|sarcasm|sarcastic|irony|exaggerat(ing|ion|ed)|pun|joke|joking|kidding|venting|false alarm|misunderstanding|not literally)( (sorry|love|mate|lol|haha|relax|calm down|obviously|of course))*$/;

export const explainsAway = (text: string) =>
  text.split(/[.!?\n]+/).some((sentence) => EXPLANATION.test(wordsOf(sentence).join(' ')));
