/** A refusal to throw in place of an answer: `throw new Refusal(422, { detail: 'An answer is missing' })`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
    message = `Refused with ${status}`,
  ) {
    super(message);
  }

  toResponse() {
    const { status } = this;
    return status === 204 ? new Response(null, { status }) : Response.json(this.body, { status });
  }
}

/** The answer if there is no data yet. Services differ: some send 404, some 204, some 200 with `null`. */
export const nothingYet = (status: 200 | 204 | 404) => new Refusal(status, null);
