import { ExpectedError, isAbortError } from '@/platform/errorReports/reportError';

type Failure = { alias: string; status?: number; body?: unknown; hasEndedSession?: boolean };

/** A request to a service that failed. Without a `status` no answer came, or none that can be read. */
export class ApiRequestError extends ExpectedError {
  override name = 'ApiRequestError';
  /** The endpoint's name in its service's table. */
  readonly alias: string;
  readonly status?: number;
  /** What the server answered, as it came. */
  readonly body?: unknown;
  /** The member's token is no longer good. Their page offers the sign-in by itself: there is nothing to say about it. */
  readonly hasEndedSession: boolean;
  /** Something came back, if only half of it: the service doesn't go on with the work. */
  readonly isAnswered: boolean;
  /** No answer came within the time limit. Who has waited that long doesn't wait twice. */
  readonly isOverdue: boolean;

  constructor({ alias, status, body, hasEndedSession = false }: Failure, options?: ErrorOptions) {
    super(`${alias} failed${status === undefined ? '' : ` with ${status}`}`, options);
    this.alias = alias;
    this.status = status;
    this.body = body;
    this.hasEndedSession = hasEndedSession;
    this.isAnswered = options?.cause === undefined;
    this.isOverdue = isAbortError(options?.cause);
  }
}
