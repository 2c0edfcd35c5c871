import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import { buildConfig } from '../buildConfig/buildConfig';
import type { FacebookEvents, StandardParameters } from './types';

/** In a build without the app's id at the service each call would end the app. */
const isThere = Boolean(buildConfig.FACEBOOK_APP_ID);

const withWireNames = (parameters: StandardParameters) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      AppEventsLogger.AppEventParams[name as keyof StandardParameters],
      value,
    ]),
  );

export const facebookEvents: FacebookEvents = {
  start: () => {
    if (isThere) Settings.initializeSDK();
  },
  logStandardEvent: (event, parameters, valueToSum) => {
    if (!isThere) return;
    const name = AppEventsLogger.AppEvents[event];
    if (valueToSum === undefined) AppEventsLogger.logEvent(name, withWireNames(parameters));
    else AppEventsLogger.logEvent(name, valueToSum, withWireNames(parameters));
  },
  logEvent: (name, parameters = {}) => {
    if (isThere) AppEventsLogger.logEvent(name, parameters);
  },
  logProductItem: ({ id, description, imageLink, link, title, price, currency, brand }) => {
    if (!isThere) return;
    AppEventsLogger.logProductItem(
      id,
      'in_stock',
      'new',
      description,
      imageLink,
      link,
      title,
      price,
      currency,
      undefined,
      undefined,
      brand,
    );
  },
  setUserId: (id) => {
    if (isThere) AppEventsLogger.setUserID(id);
  },
};
