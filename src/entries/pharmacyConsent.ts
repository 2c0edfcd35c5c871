import { storedCount } from './storedCount';

const accepted = storedCount('PHARMACY_CHAT_ACCEPTED');

/** Whether the person has agreed, on this phone, to talk to the partner's pharmacists. Nobody is asked twice. */
export const pharmacyConsent = {
  isGiven: () => accepted.read() > 0,
  give: () => accepted.write(1),
};
