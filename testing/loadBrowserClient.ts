import { register } from 'node:module';
import { NodeXMLHttpRequest } from './NodeXMLHttpRequest';

/**
 * For programs outside the test runner: from now on, `import()` of the database client gives its browser build.
 * The Node build speaks gRPC, which the local cloud does not.
 */
export function loadBrowserClient() {
  Object.assign(globalThis, { XMLHttpRequest: NodeXMLHttpRequest });
  register('./browserClientHooks.js', import.meta.url);
}
