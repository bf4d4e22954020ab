/** The app cuts a long title to a few letters unless it has dots of its own, and puts the payload into the field. */
export const exampleButton = (answer: string) => ({
  title: `${answer.replace(/\.$/, '')}...`,
  payload: answer,
});
