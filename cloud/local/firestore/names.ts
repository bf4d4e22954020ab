// Full names have the form `projects/P/databases/(default)/documents/users/ana`.
import { RpcError } from './RpcError';

const ROOT_SEGMENTS = 5;

export const databaseRoot = (projectId: string) => `projects/${projectId}/databases/(default)/documents`;

export const segmentsOf = (name: string) => name.split('/').slice(ROOT_SEGMENTS);

export const idOf = (name: string) => name.slice(name.lastIndexOf('/') + 1);

/** A scope is what a query looks into: one collection, or all collections of one id in a database. */
export const collectionScope = (parent: string, collectionId: string) => `${parent}/${collectionId}`;

export const groupScope = (parent: string, collectionId: string) =>
  `${parent.split('/', ROOT_SEGMENTS).join('/')}//${collectionId}`;

export function scopesOf(name: string): [collection: string, group: string] {
  const collection = name.slice(0, name.lastIndexOf('/'));
  return [collection, groupScope(collection, idOf(collection))];
}

export function checkDocumentName(name: string): void {
  const path = segmentsOf(name);
  if (path.length === 0 || path.length % 2 === 1 || path.some((id) => /^(\.{0,2}|__.*__)$/.test(id))) {
    throw new RpcError('INVALID_ARGUMENT', `"${path.join('/')}" is not the path of a document.`);
  }
}
