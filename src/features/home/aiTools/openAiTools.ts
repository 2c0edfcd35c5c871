import { createListeners } from '@/platform/listeners/createListeners';

export const aiToolsRequests = createListeners<void>();

/** Opens the sheet with the health tools over the current tab. */
export const openAiTools = () => aiToolsRequests.notify();
