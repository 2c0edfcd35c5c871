import { STATUS_CODES } from 'node:http';

/** A refusal that the app can show: `throw new ApiError(422, 'This code has expired.')`. */
export class ApiError extends Error {
  constructor(
    readonly status: number,
    readonly description: string,
  ) {
    super(description);
  }

  toResponse() {
    const { status, description } = this;
    return Response.json({ status, error: STATUS_CODES[status] ?? 'Error', description }, { status });
  }
}

/** The record, or the 404 that says it isn't there. */
export const found = <Record>(record: Record | undefined, what = 'Record'): Record => {
  if (record === undefined) throw new ApiError(404, `${what} not found`);
  return record;
};
