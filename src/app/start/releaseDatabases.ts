/**
 * A browser may keep the page that one leaves, to show it again after "back". WebKit then lets its unfinished
 * transactions stand, and the next page waits for them, on "...loading". So a page that is kept gives up its databases.
 * It has no more use for them: the database client ends with the first `pagehide`.
 */
export function releaseDatabases(): void {
  const { transaction } = IDBDatabase.prototype;
  const databases = new Set<IDBDatabase>();
  const running = new Set<IDBTransaction>();

  IDBDatabase.prototype.transaction = function (...scope) {
    const begun = transaction.apply(this, scope);
    databases.add(this);
    running.add(begun);
    for (const end of ['complete', 'abort']) begun.addEventListener(end, () => running.delete(begun));
    return begun;
  };

  addEventListener('pagehide', ({ persisted }) => {
    if (!persisted) return;
    // The client would open them once more to say goodbye. This request is never answered.
    IDBFactory.prototype.open = () => ({}) as IDBOpenDBRequest;
    for (const each of running) {
      try {
        each.abort();
      } catch {
        // It is being stored, and ends without the page.
      }
    }
    for (const database of databases) database.close();
  });
}
