/** The code of a service's error, such as "auth/invalid-email" or "permission-denied"; empty for anything else. */
export const codeOf = (error: unknown): string =>
  typeof error === 'object' && error !== null && 'code' in error ? String(error.code) : '';

/** Whether a write was meant for a record that has been deleted. */
export const isGone = (error: unknown): boolean => codeOf(error) === 'not-found';

/** Whether the access rules turned a read or write down. */
export const isDenied = (error: unknown): boolean => codeOf(error) === 'permission-denied';
