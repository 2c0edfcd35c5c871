import type { Declarations, ServicePaths } from '@/api/declaration';
import { type AnswersOf, routesOf } from '../http/endpointRoutes';
import { Refusal } from '../http/Refusal';
import type { Route } from '../http/router';

/** The answers of a service, where they fill more than one file: `const cupAnswers: Answers<typeof waterEndpoints> = {`. */
export type ServiceAnswers<Declared> = AnswersOf<Declared>;

type Service<Paths extends ServicePaths> = { paths: Paths; routesNamed: (name: string) => Route[] };

/** Most functions refuse so: `throw refuse(404, 'No such meal')`. */
export const refuse = (status: number, error: string, facts: object = {}) =>
  new Refusal(status, { success: false, error, ...facts });

/**
 * A service at an address of the sandbox, typed by the tables of the app's own client:
 * `serve('/functions', waterPaths, waterEndpoints, { getCups: ({ queries, world }) => ... })`.
 */
export const serve = <Paths extends ServicePaths, Declared extends Declarations<Paths>>(
  address: string,
  paths: Paths,
  declarations: Declared,
  answers: ServiceAnswers<Declared>,
  refuseQuestion: (status: number, reason: string) => Refusal = refuse,
): Service<Paths> => ({
  paths,
  routesNamed: (name) =>
    routesOf({ paths, declarations, address, name, refuse: refuseQuestion, factsOf: () => ({}) }, answers),
});
