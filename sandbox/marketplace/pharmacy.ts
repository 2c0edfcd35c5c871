import { newSlug } from '../world/carts';
import type { Answers } from './answers';
import { signedIn } from './userOf';

export const pharmacyAnswers: Answers = {
  getPharmacyChat: ({ user, view }) => {
    signedIn(user);
    return { access_url: `${view.origin}/pharmacy/${newSlug()}` };
  },

  reportPharmacyProblem: ({ user, queries, world }) => {
    signedIn(user);
    world.walkIn.pharmacyReports.push(queries.message);
    return { status: 'ok' };
  },
};
