const MOST_BYTES = 1500;

/** Whether a text from a link or a keyboard names one document, and cannot steer a path elsewhere. */
export function isDocumentId(id: unknown): id is string {
  return (
    typeof id === 'string' &&
    !id.includes('/') &&
    !/^(\.{0,2}|__.*__)$/.test(id) &&
    new TextEncoder().encode(id).length <= MOST_BYTES
  );
}
