interface Addresses {
  auth: string;
  firestore: string;
  /** Where the Realtime Database would answer. */
  sockets: string;
}

/** Runs in a page that was built for the real services, and sends its requests to these. */
export function turnToEmulators({ auth, firestore, sockets }: Addresses) {
  const turned = (address: string) =>
    address
      .replace(/^https:\/\/(?=(identitytoolkit|securetoken)\.googleapis\.com)/, `${auth}/`)
      .replace('https://firestore.googleapis.com', firestore)
      .replace(/^wss:\/\/[^/]+/, sockets);

  const { fetch, Request, WebSocket } = window;
  const { open } = XMLHttpRequest.prototype;
  window.fetch = (input, init) => fetch(typeof input === 'string' ? turned(input) : input, init);
  window.Request = class extends Request {
    constructor(input: RequestInfo | URL, init?: RequestInit) {
      super(typeof input === 'string' ? turned(input) : input, init);
    }
  };
  window.WebSocket = class extends WebSocket {
    constructor(address: string | URL) {
      super(turned(String(address)));
    }
  };
  XMLHttpRequest.prototype.open = function (method: string, address: string) {
    open.call(this, method, turned(address), true);
  };
}
