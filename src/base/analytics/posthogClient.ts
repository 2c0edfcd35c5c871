import { createPostHogClient } from '@/platform/posthog/posthog';
import { IS_POST_HOG_DISABLED, POST_HOG_HOST, POST_HOG_KEY } from '../config';

export const posthogClient = createPostHogClient({
  key: POST_HOG_KEY,
  host: POST_HOG_HOST,
  isDisabled: IS_POST_HOG_DISABLED,
});
