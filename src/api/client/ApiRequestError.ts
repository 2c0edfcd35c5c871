import type { EndpointAlias } from '../paths';

type Failure = { alias: EndpointAlias; status?: number; body?: unknown };

/** A marketplace request that failed. Without a `status` no answer came. */
export class ApiRequestError extends Error {
  override name = 'ApiRequestError';
  readonly alias: EndpointAlias;
  readonly status?: number;
  /** What the server answered, as it came. */
  readonly body?: unknown;

  constructor({ alias, status, body }: Failure, options?: ErrorOptions) {
    super(`${alias} failed${status === undefined ? '' : ` with ${status}`}`, options);
    this.alias = alias;
    this.status = status;
    this.body = body;
  }
}
