/*
 * Sends analytics events to the sandbox as messages. Every client method goes through `send`,
 * which drops the event if the client is disabled, and opening the app or changing its state sends
 * events too.
 */
import { onAppStateChange } from '../appState/appState';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { PostHogClient, PostHogSettings } from './types';

export const createPostHogClient = ({ isDisabled }: PostHogSettings): PostHogClient => {
  const send: PostHogClient['capture'] = (event, properties = {}) => {
    if (!isDisabled) sendCallToSandbox('posthog', event, properties);
  };
  send('Application Opened');
  onAppStateChange((state) => send(state === 'active' ? 'Application Became Active' : 'Application Backgrounded'));
  return {
    capture: send,
    // The name comes after the spread, so a property called `$screen_name` can't replace it.
    screen: (name, properties) => send('$screen', { ...properties, $screen_name: name }),
    identify: (distinctId, properties) => send('$identify', { ...properties, distinct_id: distinctId }),
    reset: () => send('$reset'),
  };
};
