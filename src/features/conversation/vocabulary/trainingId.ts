/** The id of a text's record among the training data. Empty for a text without letters, which has no record. */
export const trainingId = (text: string) => text.replace(/[^A-Za-z]/g, '').slice(0, 75);
