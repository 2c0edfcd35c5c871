import type { ReactNode } from 'react';
import { IS_POST_HOG_DISABLED } from '@/base/config';
import { PostHogProvider } from '@/platform/posthog/posthog';
import { posthogClient } from './posthogClient';

export const PostHogProviderWrapper = ({ children }: { children: ReactNode }) =>
  IS_POST_HOG_DISABLED ? children : <PostHogProvider client={posthogClient}>{children}</PostHogProvider>;
