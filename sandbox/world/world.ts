import { createChatState } from '../chat/chatState';
import { createAirState } from '../functions/airQuality/airState';
import { createBabyCryState } from '../functions/babyCry/babyCryState';
import { createCalorieState } from '../functions/calorieTracker/calorieState';
import { createDrinkWaterState } from '../functions/drinkWater/drinkWaterState';
import { createFaceScannerState } from '../functions/faceScanner/faceScannerState';
import { createPeriodState } from '../functions/periodTracker/periodState';
import { createQuizState } from '../functions/quiz/quizState';
import { createSalonState } from '../functions/salon/salonState';
import { createSpiritualState } from '../functions/spiritualWellness/spiritualState';
import { createStoredFiles } from '../functions/storedFiles';
import { createTraffic } from '../traffic';
import { createAccounts, DEMO_USER } from './accounts';
import { createCarts } from './carts';
import { createCatalogue } from './catalogue/catalogue';
import { createClock } from './clock';
import { createHomeState } from './homeState';
import { createOrders } from './orders';
import { addPastOrders } from './pastOrders';
import { createWalkIn } from './walkIn';

export type Country = 'th' | 'id';

/**
 * All that the services know: one record in memory, made afresh with the process. Whoever adds a service adds its state
 * here, made by a function of its own file.
 */
const parts = {
  clock: createClock,
  /** What the app is told at start; "down" answers nothing at all. */
  version: () => ({ minimum_version: '1.0.0', maintenance: false, ai_chat_enabled: true, down: false }),
  /** What the app's store says of its newest version. */
  store: () => ({ needsUpdate: false }),
  traffic: createTraffic,
  catalogue: () => createCatalogue(new Date()),
  /** Each refresh of the popular searches brings others. */
  searchRefreshes: () => 0,
  home: createHomeState,
  accounts: createAccounts,
  carts: createCarts,
  orders: createOrders,
  /** How long a bank's page takes to confirm a payment, in milliseconds. */
  bank: () => ({ takes: 300 }),
  walkIn: createWalkIn,
  storedFiles: createStoredFiles,
  chat: createChatState,
  /** What each health tool's service keeps, as plain JSON: `sandbox/functions`, a folder a tool. */
  tools: () => ({
    airQuality: createAirState(),
    babyCry: createBabyCryState(),
    calorieTracker: createCalorieState(),
    drinkWater: createDrinkWaterState(),
    faceScanner: createFaceScannerState(),
    periodTracker: createPeriodState(),
    quiz: createQuizState(),
    salon: createSalonState(),
    spiritualWellness: createSpiritualState(),
  }),
};

/** Part by part: their files know the world, too, and the compiler would go round in a circle. */
type Parts = { [Name in keyof typeof parts]: ReturnType<(typeof parts)[Name]> };

export type World = Parts & { country: Country };

export const createWorld = (country: Country): World => {
  const made = Object.entries(parts).map(([name, create]) => [name, create()]);
  const world = { country, ...(Object.fromEntries(made) as Parts) };
  const demoUser = world.accounts.users.get(DEMO_USER);
  if (demoUser) addPastOrders(world, demoUser);
  return world;
};

export const resetWorld = (world: World) => {
  world.traffic.isOver = true;
  Object.assign(world, createWorld(world.country));
};
