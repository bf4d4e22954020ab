import type { Caller } from '../Caller';
import { checkWire, WireListenRequest } from '../checkWire';
import { formatTime } from '../fields/times';
import { RpcError } from '../RpcError';
import type { Change, Store } from '../store/Store';
import type { Channel, Stream } from './Channel';
import type { Subscriber, Subscriptions } from './Subscriptions';
import { type Difference, Target, type TargetRequest } from './Target';
import { toWireDocument } from './toWireDocument';

interface ListenRequest {
  addTarget?: TargetRequest;
  removeTarget?: number;
}

const stampOf = (version: number) => ({ readTime: formatTime(version), resumeToken: btoa(String(version)) });

/** All listeners of one client. Its one-time reads come this way too, as listeners that it removes at once. */
export class ListenStream implements Stream {
  readonly #subscribers = new Map<number, Subscriber>();
  #sentSinceSnapshot = false;

  constructor(
    private readonly channel: Channel,
    private readonly caller: Caller,
    private readonly store: Store,
    private readonly subscriptions: Subscriptions,
  ) {}

  receive(request: ListenRequest): void {
    checkWire(WireListenRequest, request);
    const { addTarget, removeTarget } = request;
    if (addTarget) this.#add(addTarget);
    else if (removeTarget !== undefined) this.#remove(removeTarget);
  }

  close(): void {
    for (const subscriber of this.#subscribers.values()) this.subscriptions.delete(subscriber);
  }

  #add(request: TargetRequest): void {
    const id = request.targetId;
    const target = new Target(request, this.caller, this.store);
    this.#removeOnFailure(id, () => {
      this.#admit(id, target);
      const result = target.read();
      const version = this.store.nextVersion();
      this.#tell('ADD', id);
      // What the client holds may stem from other data altogether, so it gets the whole result again. It then asks
      // by itself after each cached document that was not among them.
      if (request.resumeToken || request.readTime) this.#tell('RESET', id);
      this.#sendDifference(id, result, version);
      this.#tell('CURRENT', id, stampOf(version));
      this.#sendSnapshot(version);
    });
  }

  #admit(id: number, target: Target): void {
    target.admit();
    const subscriber: Subscriber = {
      topics: target.topics,
      changed: (changes, version) => this.#follow(id, target, changes, version),
      settled: this.#sendSnapshot,
    };
    this.#unsubscribe(id);
    this.#subscribers.set(id, subscriber);
    this.subscriptions.add(subscriber);
  }

  #follow(id: number, target: Target, changes: Change[], version: number): void {
    this.#removeOnFailure(id, () => {
      if (target.restsOn(changes)) this.#admit(id, target);
      this.#sendDifference(id, target.follow(changes), version);
    });
  }

  /** A refusal or a fault ends this listener alone: neither its stream nor the commit that is being told. */
  #removeOnFailure(id: number, work: () => void): void {
    try {
      work();
    } catch (error) {
      this.#remove(id, RpcError.from(error));
    }
  }

  #remove(id: number, refusal?: RpcError): void {
    this.#unsubscribe(id);
    this.#tell('REMOVE', id, { cause: refusal?.targetCause });
  }

  #unsubscribe(id: number): void {
    const subscriber = this.#subscribers.get(id);
    if (subscriber) this.subscriptions.delete(subscriber);
    this.#subscribers.delete(id);
  }

  #sendDifference(id: number, { entered, left }: Difference, version: number): void {
    for (const document of entered) {
      this.#send({ documentChange: { document: toWireDocument(document), targetIds: [id] } });
    }
    for (const name of left) this.#send(this.#departure(name, [id], version));
  }

  /** The right to a query covers what it returns, not the new content of a document that has left it. */
  #departure(name: string, removedTargetIds: number[], version: number): object {
    const document = this.store.get(name);
    const notice = { document: name, readTime: formatTime(version), removedTargetIds };
    if (!document) return { documentDelete: notice };
    if (!this.caller.mayRead(name)) return { documentRemove: notice };
    return { documentChange: { document: toWireDocument(document), removedTargetIds } };
  }

  #tell(targetChangeType: 'ADD' | 'RESET' | 'CURRENT' | 'REMOVE', id: number, details?: object): void {
    this.#send({ targetChange: { targetChangeType, targetIds: [id], ...details } });
  }

  #send(message: object): void {
    this.channel.send(message);
    this.#sentSinceSnapshot = true;
  }

  /** Says that all listeners are consistent up to this version. Only then does the client raise its events. */
  readonly #sendSnapshot = (version: number): void => {
    if (this.#sentSinceSnapshot) this.channel.send({ targetChange: stampOf(version) });
    this.#sentSinceSnapshot = false;
  };
}
