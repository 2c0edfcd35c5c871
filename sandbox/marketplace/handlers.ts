import { type ApplicationApiEndpoints, applicationApiEndpoints } from '@/api/endpoints';
import { apiPaths } from '@/api/paths';
import { type EndpointCall, type HandlersOf, routesOf } from '../http/endpointRoutes';
import type { Call, Route } from '../http/router';
import type { User } from '../world/accounts';
import { ApiError } from './ApiError';
import { userOf } from './userOf';
import { createView, type View } from './view';

/** What the marketplace knows about the sender of a request. */
type Person = {
  /** The owner of the token. */
  user: User | undefined;
  deviceId: string | undefined;
  view: View;
};

export type MarketplaceCall<Alias extends keyof ApplicationApiEndpoints = keyof ApplicationApiEndpoints> = EndpointCall<
  ApplicationApiEndpoints[Alias]
> &
  Person;

/**
 * The handlers of a group of endpoints, by alias:
 * `export const brandHandlers: Handlers = { getBrand: ({ params, world }) => ... }`.
 * Throw an `ApiError` to refuse a request.
 */
export type Handlers = HandlersOf<ApplicationApiEndpoints, Person>;

const personOf = ({ world, request, url }: Call): Person => ({
  user: userOf(world, request),
  deviceId: url.searchParams.get('device_id') ?? undefined,
  view: createView(world, url),
});

const marketplace = {
  paths: apiPaths,
  declarations: applicationApiEndpoints,
  refuse: (status: number, reason: string) => new ApiError(status, reason),
  factsOf: personOf,
};

export const marketplaceRoutesOf = (groups: Handlers[]): Route[] =>
  groups.flatMap((group) => routesOf(marketplace, group));
