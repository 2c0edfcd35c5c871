import { ExpectedError, isAbortError } from '@/platform/errorReports/reportError';

type Failure = { alias?: string; status?: number; body?: unknown; hasEndedSession?: boolean };

/** A failed request to a service. Without a `status` there was no answer, or none that can be read. */
export class ApiRequestError extends ExpectedError {
  override name = 'ApiRequestError';
  /** The endpoint's name in its service's table. Missing if the error comes from code that serves many endpoints. */
  readonly alias?: string;
  readonly status?: number;
  /** The server's answer, unchecked. */
  readonly body?: unknown;
  /** The member's token was refused. The page offers the sign-in by itself, so no error message is needed. */
  readonly hasEndedSession: boolean;
  /** The service has answered, even if the answer can't be read: it isn't working on the request any more. */
  readonly isAnswered: boolean;
  /** The request timed out. Don't retry it automatically: nobody waits for the time limit twice. */
  readonly hasTimedOut: boolean;

  constructor({ alias, status, body, hasEndedSession = false }: Failure = {}, options?: ErrorOptions) {
    super(`${alias ?? 'A request'} failed${status === undefined ? '' : ` with ${status}`}`, options);
    this.alias = alias;
    this.status = status;
    this.body = body;
    this.hasEndedSession = hasEndedSession;
    this.isAnswered = options?.cause === undefined;
    this.hasTimedOut = isAbortError(options?.cause);
  }
}
