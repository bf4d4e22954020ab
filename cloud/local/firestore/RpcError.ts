const CODES = {
  INVALID_ARGUMENT: { rpc: 3, http: 400 },
  NOT_FOUND: { rpc: 5, http: 404 },
  ALREADY_EXISTS: { rpc: 6, http: 409 },
  PERMISSION_DENIED: { rpc: 7, http: 403 },
  FAILED_PRECONDITION: { rpc: 9, http: 400 },
  UNIMPLEMENTED: { rpc: 12, http: 501 },
  INTERNAL: { rpc: 13, http: 500 },
  UNAUTHENTICATED: { rpc: 16, http: 401 },
};

/** A refusal that the client understands. */
export class RpcError extends Error {
  constructor(
    readonly status: keyof typeof CODES,
    message: string,
  ) {
    super(message);
  }

  /** Anything but a refusal is a fault of this server: it is printed, and the client will try again. */
  static from(error: unknown): RpcError {
    if (error instanceof RpcError) return error;
    console.error(error);
    return new RpcError('INTERNAL', 'The local database failed. See its output.');
  }

  /** The form for a call or a stream that fails as a whole. */
  get body() {
    return { error: { code: CODES[this.status].http, message: this.message, status: this.status } };
  }

  /** The form for one listener that is refused while its stream lives on. */
  get targetCause() {
    return { code: CODES[this.status].rpc, message: this.message };
  }
}
