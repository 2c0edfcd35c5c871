import type { User } from '../world/accounts';
import type { World } from '../world/world';
import { ApiError } from './ApiError';

export const tokenOf = (request: Request) => request.headers.get('authorization')?.replace(/^Bearer /, '') ?? '';

/** The user who sends the request. A token that is unknown or has expired is refused by every endpoint. */
export const userOf = ({ accounts }: World, request: Request): User | undefined => {
  const token = tokenOf(request);
  if (!token) return undefined;
  const user = accounts.users.get(accounts.sessions.get(token) ?? 0);
  if (!user) throw new ApiError(401, 'Please sign in again.');
  accounts.sessions.delete(accounts.replaced.get(token) ?? '');
  return user;
};

/** Refuses requests of users who aren't signed in. */
export const requireUser = (user: User | undefined): User => {
  if (!user) throw new ApiError(401, 'Please sign in first.');
  return user;
};
