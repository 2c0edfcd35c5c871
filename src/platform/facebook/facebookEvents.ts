/*
 * Passes shop events to the Facebook SDK on the phone. The SDK is loaded only if the build has an
 * app id; otherwise every method here does nothing.
 */
import { buildConfig } from '../buildConfig/buildConfig';
import type { FacebookEvents, StandardParameters } from './types';

type Sdk = typeof import('react-native-fbsdk-next');

/** Without an app id, the SDK crashes the app as soon as it is loaded. */
const sdk: Sdk | undefined = buildConfig.FACEBOOK_APP_ID ? require('react-native-fbsdk-next') : undefined;

/**
 * Replaces each parameter's key by the SDK's constant of that name: the value under `ContentID`
 * moves to the key that `AppEventParams.ContentID` holds.
 */
const withWireNames = ({ AppEventsLogger }: Sdk, parameters: StandardParameters) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      AppEventsLogger.AppEventParams[name as keyof StandardParameters],
      value,
    ]),
  );

export const facebookEvents: FacebookEvents = {
  start: () => sdk?.Settings.initializeSDK(),
  logStandardEvent: (event, parameters, valueToSum) => {
    if (!sdk) return;
    const name = sdk.AppEventsLogger.AppEvents[event];
    // The SDK takes the sum as an optional second argument. Comparing with undefined keeps a sum
    // of 0.
    if (valueToSum === undefined) sdk.AppEventsLogger.logEvent(name, withWireNames(sdk, parameters));
    else sdk.AppEventsLogger.logEvent(name, valueToSum, withWireNames(sdk, parameters));
  },
  logEvent: (name, parameters = {}) => sdk?.AppEventsLogger.logEvent(name, parameters),
  // The SDK takes these by position, so the two undefined values must stay to keep `brand` in its
  // place.
  logProductItem: ({ id, description, imageLink, link, title, price, currency, brand }) =>
    sdk?.AppEventsLogger.logProductItem(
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
    ),
  setUserId: (id) => sdk?.AppEventsLogger.setUserID(id),
};
