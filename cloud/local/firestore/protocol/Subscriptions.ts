import { scopesOf } from '../names';
import type { Change, Store } from '../store/Store';

export interface Subscriber {
  /** Names of documents, and scopes of queries. */
  readonly topics: string[];
  /** Gets those changes of a commit that concern its topics. */
  changed(changes: Change[], version: number): void;
  /** Called once a commit has been told to all. Subscribers that share the function share the call. */
  readonly settled: (version: number) => void;
}

/** Tells each commit to the listeners that it concerns, at no cost for the others. */
export class Subscriptions {
  readonly #byTopic = new Map<string, Set<Subscriber>>();

  constructor(store: Store) {
    store.onCommit((changes, version) => this.#publish(changes, version));
  }

  add(subscriber: Subscriber): void {
    for (const topic of subscriber.topics) {
      this.#byTopic.set(topic, (this.#byTopic.get(topic) ?? new Set()).add(subscriber));
    }
  }

  delete(subscriber: Subscriber): void {
    for (const topic of subscriber.topics) {
      const subscribers = this.#byTopic.get(topic);
      subscribers?.delete(subscriber);
      if (subscribers?.size === 0) this.#byTopic.delete(topic);
    }
  }

  #publish(changes: Change[], version: number): void {
    const concerned = new Map<Subscriber, Set<Change>>();
    for (const change of changes) {
      for (const topic of [change.name, ...scopesOf(change.name)]) {
        for (const subscriber of this.#byTopic.get(topic) ?? []) {
          concerned.set(subscriber, (concerned.get(subscriber) ?? new Set()).add(change));
        }
      }
    }
    for (const [subscriber, its] of concerned) subscriber.changed([...its], version);
    for (const settled of new Set([...concerned.keys()].map(({ settled }) => settled))) settled(version);
  }
}
