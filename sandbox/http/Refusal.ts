/** What a service answers instead: `throw new Refusal(422, { detail: 'An answer is missing' })`. */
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

/** "Nothing yet", for which each service has another word: 404, 204, or 200 with `null`. */
export const nothingYet = (status: 200 | 204 | 404) => new Refusal(status, null);
