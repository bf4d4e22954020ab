/** A reason not to start that a person can mend. Its message is a whole sentence, shown without a stack trace. */
export class StartupError extends Error {
  // The launcher runs before TypeScript can be loaded, and knows this class by its name.
  override name = 'StartupError';
}
