import { ApiRequestError } from './ApiRequestError';

/**
 * For what somebody new has none of: `orNone(client.get(...), { meals: [] })`. Their service may not know them yet, or answer
 * with nothing at all.
 */
export const orIfNotFound = async <Answer>(request: Promise<Answer>, none: NoInfer<Answer>): Promise<Answer> => {
  const answer = await request.catch((error) => {
    if (error instanceof ApiRequestError && error.status === 404) return none;
    throw error;
  });
  return answer ?? none;
};
