/*
 * Gives a user a pharmacy chat link with a new slug at each call, and adds reported problems to a
 * list in the world.
 */
import { newSlug } from '../world/carts';
import type { Handlers } from './handlers';
import { requireUser } from './userOf';

export const pharmacyHandlers: Handlers = {
  getPharmacyChat: ({ user, view }) => {
    requireUser(user);
    return { access_url: `${view.origin}/pharmacy/${newSlug()}` };
  },

  reportPharmacyProblem: ({ user, queries, world }) => {
    requireUser(user);
    world.walkIn.pharmacyReports.push(queries.message);
    return { status: 'ok' };
  },
};
