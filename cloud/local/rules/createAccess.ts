import type { Access, Auth, Basis, DocumentSource, Effect } from '../firestore/Access';
import { alternatives } from '../firestore/query/alternatives';
import { RpcError } from '../firestore/RpcError';
import type { StoredDocument } from '../firestore/StoredDocument';
import type { StructuredQuery } from '../firestore/wire';
import { StartupError } from '../StartupError';
import type { LookUp } from './evaluation/Evaluator';
import { ANY_ID, ANY_PARENT, isAllowed, type Segment } from './evaluation/isAllowed';
import { fail } from './evaluation/RulesError';
import { PartialMap, type Path, type RuleValue } from './evaluation/values';
import { explainRefusal } from './explainRefusal';
import { queryFacts } from './queryFacts';
import { parseRules } from './syntax/parseRules';
import type { Allow, Method, Rules } from './syntax/tree';
import { fromDocument, fromJson, fromMicroseconds, fromName } from './toRuleValue';

/** How many different documents `get()` and its kin may read. */
const LOOK_UP_LIMITS = { document: 10, batch: 20 };

interface Operation {
  method: Method;
  /** Of the document, or of a query's parent. */
  name: string;
  path: Segment[];
  resource: RuleValue;
  /** The members of `request` that depend on the method. */
  request: Record<string, RuleValue>;
  batch?: { effect: Effect; after: DocumentSource['get']; at: number };
}

/** Applies the text of a rules file to the requests of the local database. `explain` hears why a write is refused. */
export function createAccess(
  rulesText: string,
  documents: DocumentSource,
  explain?: (refusal: string) => void,
): Access {
  const rules = parseOrExplain(rulesText);

  function judge(auth: Auth, { method, name, path, resource, request, batch }: Operation): string[] {
    const before = (wanted: string) => documents.get(wanted);
    const { lookUp, used } = recordLookUps(name, { before, after: batch?.after ?? before });
    const members = {
      ...request,
      method,
      auth: fromJson(auth && { uid: auth.uid, token: auth.token ?? {} }),
      time: fromMicroseconds(batch?.at ?? documents.now()),
    };
    const failed: Allow[] = [];
    const isAdmitted = isAllowed(rules, {
      method,
      path,
      resource,
      lookUp,
      request: new Map(Object.entries(members)),
      onFailure: (allow) => failed.push(allow),
    });
    if (!isAdmitted) {
      if (batch) explain?.(explainRefusal(batch.effect, failed));
      refuse();
    }
    return [...used];
  }

  return {
    get: (auth, name) => new Set([name, ...judge(auth, onDocument('get', name, documents.get(name)))]),

    list: (auth, parent, query) =>
      new Set(
        onQuery(parent, query, documents).flatMap((operation) => [
          ...(operation.name === parent ? [] : [operation.name]),
          ...judge(auth, operation),
        ]),
      ),

    check: (auth) => (effects, after, at) => {
      const used = effects.flatMap((effect) =>
        judge(auth, {
          ...onDocument(effect.method, effect.name, effect.before, effect.after),
          batch: { effect, after, at },
        }),
      );
      if (new Set(used).size > LOOK_UP_LIMITS.batch) {
        explain?.(`For a batch of writes, the rules look up more than ${LOOK_UP_LIMITS.batch} documents`);
        refuse();
      }
    },
  };
}

export function parseOrExplain(rulesText: string, file = 'firestore.rules', service?: string): Rules {
  try {
    return parseRules(rulesText, service);
  } catch (error) {
    if (error instanceof SyntaxError) throw new StartupError(`${file} has an error in ${error.message}.`);
    throw error;
  }
}

function refuse(): never {
  throw new RpcError('PERMISSION_DENIED', 'Missing or insufficient permissions.');
}

function onDocument(
  method: Method,
  name: string,
  before?: StoredDocument,
  after?: StoredDocument,
): Operation {
  const path = fromName(name);
  const request: Operation['request'] = { path };
  if (method !== 'get') request.resource = after ? fromDocument(after) : null;
  return { method, name, path: path.segments, resource: before ? fromDocument(before) : null, request };
}

/**
 * Looks only at what each alternative of the query guarantees. Where it names a document by its id, though, Google
 * judges that document as it is stored, or as missing, whatever the other filters say.
 */
function onQuery(
  parent: string,
  { from, where, limit, offset = 0 }: StructuredQuery,
  documents: DocumentSource,
): Operation[] {
  const [{ collectionId, allDescendants }] = from;
  const collection: Segment[] = fromName(parent).segments;
  if (allDescendants) collection.push(ANY_PARENT);
  collection.push(collectionId);
  const query = fromJson({ limit: typeof limit === 'object' ? limit.value : limit, offset });

  return alternatives(where)
    .map(queryFacts)
    .map(({ data, name }) => ({
      ...(name
        ? onDocument('list', name, documents.get(name))
        : {
            method: 'list',
            name: parent,
            path: [...collection, ANY_ID],
            resource: new PartialMap(new Map([['data', data]])),
          }),
      request: { query },
    }));
}

export function recordLookUps(
  nameInProject: string,
  states: Record<'before' | 'after', DocumentSource['get']>,
  limit = LOOK_UP_LIMITS.document,
) {
  const project = nameInProject.split('/', 2);
  const used: Basis = new Set();
  const lookUp: LookUp = (path, when) => {
    if (!leadsToDocument(path)) fail('not the path of a document');
    const name = [...project, ...path.segments].join('/');
    used.add(name);
    if (used.size > limit) fail('too many documents are looked up');
    const document = states[when](name);
    return document && fromDocument(document);
  };
  return { lookUp, used };
}

/** "/databases/D/documents", then pairs of collection and id. An id with a slash in it names no document. */
function leadsToDocument({ segments }: Path): boolean {
  return (
    segments.length >= 5 && segments.length % 2 === 1 && !segments.some((segment) => segment.includes('/'))
  );
}
