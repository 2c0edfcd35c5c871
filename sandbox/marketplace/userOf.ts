import type { User } from '../world/accounts';
import type { World } from '../world/world';
import { ApiError } from './ApiError';

export const tokenOf = (request: Request) => request.headers.get('authorization')?.replace(/^Bearer /, '') ?? '';

/** Who sends the request. A token that is not, or no longer, good is refused by every endpoint. */
export const userOf = ({ accounts }: World, request: Request): User | undefined => {
  const token = tokenOf(request);
  if (!token) return undefined;
  const user = accounts.users.get(accounts.sessions.get(token) ?? 0);
  if (!user) throw new ApiError(401, 'Please sign in again.');
  accounts.sessions.delete(accounts.replaced.get(token) ?? '');
  return user;
};

/** For endpoints that only a signed-in person may ask. */
export const requireUser = (user: User | undefined): User => {
  if (!user) throw new ApiError(401, 'Please sign in first.');
  return user;
};
