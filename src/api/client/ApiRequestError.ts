import { ExpectedError } from '@/platform/errorReports/reportError';

type Failure = { alias: string; status?: number; body?: unknown };

/** A request to a service that failed. Without a `status` no answer came, or none that can be read. */
export class ApiRequestError extends ExpectedError {
  override name = 'ApiRequestError';
  /** The endpoint's name in its service's table. */
  readonly alias: string;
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
