import { ApiRequestError } from './ApiRequestError';

/**
 * Returns `none` after a 404 or an empty answer: `orIfNotFound(client.get(...), { meals: [] })`. Services may not
 * know a new user yet.
 */
export const orIfNotFound = async <Answer>(request: Promise<Answer>, none: NoInfer<Answer>): Promise<Answer> => {
  const answer = await request.catch((error) => {
    if (error instanceof ApiRequestError && error.status === 404) return none;
    throw error;
  });
  return answer ?? none;
};
