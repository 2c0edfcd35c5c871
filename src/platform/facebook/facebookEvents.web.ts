/*
 * Sends each call to the sandbox instead of Facebook. Standard events and their parameters keep
 * the names of our own types, and the sum travels among the parameters.
 */
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { FacebookEvents } from './types';

const call = (name: string, payload: unknown) => sendCallToSandbox('facebook', name, payload);

export const facebookEvents: FacebookEvents = {
  start: () => call('initializeSDK', {}),
  logStandardEvent: (event, parameters, valueToSum) => call(event, { ...parameters, valueToSum }),
  logEvent: (name, parameters = {}) => call(name, parameters),
  logProductItem: (item) => call('logProductItem', item),
  setUserId: (id) => call('setUserID', { id }),
};
