import { onSandboxEvent } from '../browser/onSandboxEvent';

/** No browser tells of screenshots: the sandbox does. */
export const onScreenshot = (listener: () => void) => onSandboxEvent('screenshot', listener);
