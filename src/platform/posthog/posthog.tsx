/*
 * Creates PostHog clients and remembers the SDK instance behind each one, so that callers handle
 * only the small client while the provider can still find the instance. The provider therefore
 * needs the very object that `createPostHogClient` returned: a copy of it has no entry.
 */
import { PostHog, PostHogProvider as Provider } from 'posthog-react-native';
import type { PostHogClient, PostHogProviderProps, PostHogSettings } from './types';

export type { PostHogClient, Properties } from './types';

/**
 * Held weakly, so an entry doesn't keep a client alive that is no longer used.
 */
const sdks = new WeakMap<PostHogClient, PostHog>();

export const createPostHogClient = ({ key, host, isDisabled, isInMemory }: PostHogSettings): PostHogClient => {
  const sdk = new PostHog(key || 'none', {
    host,
    disabled: isDisabled,
    persistence: isInMemory ? 'memory' : 'file',
    captureAppLifecycleEvents: true,
  });
  const client: PostHogClient = {
    capture: (event, properties) => sdk.capture(event, properties),
    screen: (name, properties) => {
      sdk.screen(name, properties);
    },
    identify: (distinctId, properties) => sdk.identify(distinctId, properties),
    reset: () => sdk.reset(),
  };
  sdks.set(client, sdk);
  return client;
};

/** Lets the SDK watch the app's life; screens and touches it leaves alone. */
export const PostHogProvider = ({ client, children }: PostHogProviderProps) => (
  <Provider client={sdks.get(client)} autocapture={{ captureScreens: false, captureTouches: false }}>
    {children}
  </Provider>
);
