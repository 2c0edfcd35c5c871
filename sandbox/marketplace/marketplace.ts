import { type Answers, routesOf } from './answers';

/** Every family of marketplace endpoints. A new one adds its line. */
const families: Answers[] = [];

export const marketplaceRoutes = routesOf(families);
