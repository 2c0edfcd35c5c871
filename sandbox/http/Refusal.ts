/**
 * What a service answers instead: `throw new Refusal(422, { detail: 'An answer is missing' })`. Also for what it calls
 * "nothing yet", as no two services do it alike: 404, 204, or 200 with `null`.
 */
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
