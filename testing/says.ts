/** A scripted reply of one sentence, for `scriptAgents`. */
export const says = (text: string, attachment: Record<string, unknown> = {}) => ({
  reply: [{ text, attachment }],
});

/** The same for a question that is answered in words. */
export const asks = (text: string, utterance_class = 'utter_ask_activity') => says(text, { utterance_class });
