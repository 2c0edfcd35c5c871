import { newSlug } from '../world/carts';
import type { Answers } from './answers';
import { requireUser } from './userOf';

export const pharmacyAnswers: Answers = {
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
