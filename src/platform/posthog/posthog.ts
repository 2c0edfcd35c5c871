/*
 * Wraps an instance of the PostHog SDK in the small client that the app uses. Callers never get
 * the instance itself, and the SDK captures the app's lifecycle events on its own.
 */
import { PostHog } from 'posthog-react-native';
import type { PostHogClient, PostHogSettings } from './types';

export const createPostHogClient = ({ key, host, isDisabled }: PostHogSettings): PostHogClient => {
  const sdk = new PostHog(key || 'none', {
    host,
    disabled: isDisabled,
    captureAppLifecycleEvents: true,
  });
  return {
    capture: (event, properties) => sdk.capture(event, properties),
    screen: (name, properties) => {
      sdk.screen(name, properties);
    },
    identify: (distinctId, properties) => sdk.identify(distinctId, properties),
    reset: () => sdk.reset(),
  };
};
