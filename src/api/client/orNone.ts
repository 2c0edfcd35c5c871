import { ApiRequestError } from './ApiRequestError';

/**
 * For what somebody new has none of: `orNone(client.get(...), { meals: [] })`. Their service may not know them yet, or say
 * nothing. An answer that lacks what it is for tells no such thing.
 */
export const orNone = async <Answer>(request: Promise<Answer>, none: NoInfer<Answer>): Promise<Answer> => {
  const answer = await request.catch((error) => {
    if (error instanceof ApiRequestError && error.status === 404) return none;
    throw error;
  });
  return answer ?? none;
};
