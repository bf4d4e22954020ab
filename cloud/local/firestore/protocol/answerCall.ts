import type { Caller } from '../Caller';
import { checkWire, WireCall } from '../checkWire';
import { formatTime } from '../fields/times';
import { aggregate } from '../query/aggregate';
import { RpcError } from '../RpcError';
import type { Store } from '../store/Store';
import type { Aggregation, StructuredQuery, Write } from '../wire';
import { toWireDocument } from './toWireDocument';

export interface Call {
  method: string;
  parent: string;
  body: {
    writes?: Write[];
    documents?: string[];
    structuredQuery?: StructuredQuery;
    structuredAggregationQuery?: { structuredQuery: StructuredQuery; aggregations: Aggregation[] };
  };
}

/**
 * The calls outside the streams, which the client makes for transactions and counts. A transaction needs no state
 * here: its commit names the versions that it has read, and the client starts again if one has changed.
 */
export function answerCall({ method, parent, body }: Call, caller: Caller, store: Store): unknown {
  checkWire(WireCall, body);
  if (method === 'commit') return caller.commit(body.writes ?? []);
  const readTime = formatTime(store.nextVersion());
  const run = (query: StructuredQuery) => store.run(caller.admitQuery(parent, query).query);

  if (method === 'batchGet' && body.documents) {
    return body.documents.map((name) => {
      caller.admitDocument(name);
      const document = store.get(name);
      return document ? { found: toWireDocument(document), readTime } : { missing: name, readTime };
    });
  }
  if (method === 'runQuery' && body.structuredQuery) {
    const found = run(body.structuredQuery).map((document) => ({
      document: toWireDocument(document),
      readTime,
    }));
    return found.length > 0 ? found : [{ readTime }];
  }
  if (method === 'runAggregationQuery' && body.structuredAggregationQuery) {
    const { structuredQuery, aggregations } = body.structuredAggregationQuery;
    const documents = run(structuredQuery);
    const results = aggregations.map((aggregation) => [aggregation.alias, aggregate(documents, aggregation)]);
    return [{ result: { aggregateFields: Object.fromEntries(results) }, readTime }];
  }
  throw new RpcError('INVALID_ARGUMENT', `The local database does not know this form of "${method}".`);
}
