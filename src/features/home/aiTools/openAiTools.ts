import { createListeners } from '@/platform/listeners/createListeners';

export const aiToolsRequests = createListeners<void>();

/** Shows the health tools over whatever tab is in front. */
export const openAiTools = () => aiToolsRequests.notify();
