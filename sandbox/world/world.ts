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

/** The state of all services, in memory. To add a service, add a function that creates its state. */
const parts = {
  clock: createClock,
  /** The answer to the version check. `down`: there is no answer at all. */
  version: () => ({ minimum_version: '1.0.0', maintenance: false, ai_chat_enabled: true, down: false }),
  /** Whether the store has a newer version of the app. */
  store: () => ({ needsUpdate: false }),
  traffic: createTraffic,
  catalogue: () => createCatalogue(new Date()),
  /** Each refresh shows other popular searches. */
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
  /** The state of the health tools' services, which are in `sandbox/functions`. It must be plain JSON, as tests read it. */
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

/** Written part by part: the parts' files use `World` themselves, and the type would refer to itself. */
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
