import { notFound } from '../http/responses';
import { route } from '../http/router';
import type { World } from '../world/world';
import { airPageRoutes, airQuality } from './airQuality/airQuality';
import { babyCry, babyCrySideRoutes } from './babyCry/babyCry';
import { calorieTracker } from './calorieTracker/calorieTracker';
import { drinkWater, drinkWaterSideRoutes } from './drinkWater/drinkWater';
import { ehr } from './ehr/ehr';
import { faceScanner, scannerSideRoutes } from './faceScanner/faceScanner';
import { periodSideRoutes, periodTracker } from './periodTracker/periodTracker';
import { quiz } from './quiz/quiz';
import { salon, salonSideRoutes } from './salon/salon';
import { readingRoutes, spiritualWellness } from './spiritualWellness/spiritualWellness';
import { storedFileRoutes } from './storedFiles';

/** The services of the health tools and the quiz, one folder each. Add a new one here. */
const services = {
  airQuality,
  babyCry,
  calorieTracker,
  drinkWater,
  ehr,
  faceScanner,
  periodTracker,
  quiz,
  salon,
  spiritualWellness,
};

type Services = typeof services;

/** The names of their endpoints in the log and in planned answers: "quiz/submitQuizData". */
export type FunctionName = {
  [Name in keyof Services]: `${Name}/${keyof Services[Name]['paths'] & string}`;
}[keyof Services];

export type ToolStates = World['tools'];

const stateOf = (world: World, name: string) => new Map<string, object>(Object.entries(world.tools)).get(name);

/** The endpoints of all services. The `…SideRoutes` are web pages and files that belong to a service. */
export const functionRoutes = [
  ...storedFileRoutes,
  ...airPageRoutes,
  ...babyCrySideRoutes,
  ...drinkWaterSideRoutes,
  ...periodSideRoutes,
  ...scannerSideRoutes,
  ...salonSideRoutes,
  ...readingRoutes,
  ...Object.entries(services).flatMap(([name, { routesNamed }]) => routesNamed(name)),

  /** Lets tests read and change the state of a service. */
  route('GET', '/sandbox/tools/:name', ({ world, params }) => {
    const state = stateOf(world, params.name);
    return state ? Response.json(state) : notFound('tool');
  }),
  route('PATCH', '/sandbox/tools/:name', async ({ world, params, request }) => {
    const state = stateOf(world, params.name);
    return state ? Response.json(Object.assign(state, await request.json())) : notFound('tool');
  }),
];
