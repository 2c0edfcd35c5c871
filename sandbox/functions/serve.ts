import type { Declarations, ServicePaths } from '@/api/declaration';
import { type HandlersOf, routesOf } from '../http/endpointRoutes';
import { Refusal } from '../http/Refusal';
import type { Route } from '../http/router';

/** The handlers of a service, if they fill more than one file: `const cupHandlers: ServiceHandlers<typeof waterEndpoints> = {`. */
export type ServiceHandlers<Declared> = HandlersOf<Declared>;

type Service<Paths extends ServicePaths> = { paths: Paths; routesNamed: (name: string) => Route[] };

/** The usual refusal of the tools' services: `throw refuse(404, 'No such meal')`. */
export const refuse = (status: number, error: string, facts: object = {}) =>
  new Refusal(status, { success: false, error, ...facts });

/**
 * Creates a service at a path of the sandbox, typed by the declarations for the app's own client:
 * `serve('/functions', waterPaths, waterEndpoints, { getCups: ({ queries, world }) => ... })`.
 */
export const serve = <Paths extends ServicePaths, Declared extends Declarations<Paths>>(
  address: string,
  paths: Paths,
  declarations: Declared,
  answers: ServiceHandlers<Declared>,
  refuseRequest: (status: number, reason: string) => Refusal = refuse,
): Service<Paths> => ({
  paths,
  routesNamed: (name) =>
    routesOf({ paths, declarations, address, name, refuse: refuseRequest, factsOf: () => ({}) }, answers),
});
