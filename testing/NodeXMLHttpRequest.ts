/** As much of XMLHttpRequest as the browser build of the database client needs, on top of `fetch`. */
export class NodeXMLHttpRequest {
  readyState = 0;
  status = 0;
  statusText = '';
  responseText = '';
  onreadystatechange: (() => void) | null = null;

  #request = { method: 'GET', url: '', headers: new Headers() };
  #responseHeaders = new Headers();
  #aborter = new AbortController();

  get response() {
    return this.responseText;
  }

  open(method: string, url: string) {
    // Starts with fresh headers, so `setRequestHeader` has to come after `open`.
    this.#request = { method, url, headers: new Headers() };
    this.#enter(1);
  }

  setRequestHeader(name: string, value: string) {
    this.#request.headers.set(name, value);
  }

  getResponseHeader(name: string) {
    return this.#responseHeaders.get(name);
  }

  getAllResponseHeaders() {
    return [...this.#responseHeaders].map(([name, value]) => `${name}: ${value}`).join('\r\n');
  }

  abort() {
    this.#aborter.abort();
  }

  /**
   * A failed request does not reject: it ends in state 4 with status 0 and no text. An aborted one
   * returns without a further state change.
   */
  async send(body?: string) {
    const { url, ...init } = this.#request;
    try {
      // An empty body becomes undefined, since `fetch` refuses a GET with any body, even an empty
      // one.
      await this.#read(await fetch(url, { ...init, body: body || undefined, signal: this.#aborter.signal }));
    } catch {
      if (this.#aborter.signal.aborted) return;
      this.status = 0;
      this.responseText = '';
    }
    this.#enter(4);
  }

  async #read(response: Response) {
    this.status = response.status;
    this.statusText = response.statusText;
    this.#responseHeaders = response.headers;
    this.#enter(2);
    const reader = response.body?.pipeThrough(new TextDecoderStream()).getReader();
    // The text grows with each part and state 3 is announced each time, so a listener can read a
    // long answer before it ends. Without a body the loop does not run.
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      this.responseText += part.value;
      this.#enter(3);
    }
  }

  #enter(state: number) {
    this.readyState = state;
    this.onreadystatechange?.();
  }
}
