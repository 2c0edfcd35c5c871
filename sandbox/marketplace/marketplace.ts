/*
 * Gathers the handler groups of the marketplace and turns them into one set of routes. Each group
 * comes from its own module, and the list is handed to marketplaceRoutesOf once, when this module
 * loads. An import alone therefore adds no endpoint: the group also has to stand in the list.
 */
import { branchHandlers } from './branches';
import { brandHandlers } from './brands';
import { cartHandlers } from './cart';
import { categoryHandlers } from './categories';
import { couponHandlers } from './coupons';
import { type Handlers, marketplaceRoutesOf } from './handlers';
import { highlightHandlers } from './highlights';
import { homeHandlers } from './home';
import { installmentHandlers } from './installments';
import { mappingHandlers } from './mapping';
import { orderHandlers } from './orders';
import { packageHandlers } from './packages';
import { pharmacyHandlers } from './pharmacy';
import { addonHandlers } from './product/addons';
import { questionHandlers } from './product/questions';
import { quizHandlers } from './quiz';
import { removedAddonHandlers } from './removedAddons';
import { reservationHandlers } from './reservations';
import { searchHandlers } from './search';
import { userHandlers } from './users';
import { walkInHandlers } from './walkIn';

/** The handlers of all marketplace endpoints. Add a new group here. */
const handlerGroups: Handlers[] = [
  searchHandlers,
  categoryHandlers,
  brandHandlers,
  packageHandlers,
  addonHandlers,
  questionHandlers,
  branchHandlers,
  homeHandlers,
  highlightHandlers,
  quizHandlers,
  userHandlers,
  cartHandlers,
  removedAddonHandlers,
  installmentHandlers,
  couponHandlers,
  orderHandlers,
  reservationHandlers,
  walkInHandlers,
  mappingHandlers,
  pharmacyHandlers,
];

/**
 * The list must be complete by this point, because the routes are made from it here and not at
 * each request.
 */
export const marketplaceRoutes = marketplaceRoutesOf(handlerGroups);
