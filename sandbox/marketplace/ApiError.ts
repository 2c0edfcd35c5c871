import { STATUS_CODES } from 'node:http';
import { Refusal } from '../http/Refusal';

/** A refusal whose description the app can show: `throw new ApiError(422, 'This code has expired.')`. */
export class ApiError extends Refusal {
  constructor(status: number, description: string) {
    super(status, { status, error: STATUS_CODES[status] ?? 'Error', description }, description);
  }
}

/** Returns the record, or throws a 404. */
export const requireFound = <Record>(record: Record | undefined, what = 'Record'): Record => {
  if (record === undefined) throw new ApiError(404, `${what} not found`);
  return record;
};

export const requireById = <Record extends { id: number }>(records: Record[], id: number, what: string) =>
  requireFound(
    records.find((record) => record.id === id),
    what,
  );
