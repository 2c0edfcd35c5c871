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
    return Response.json(this.body, { status: this.status });
  }
}
