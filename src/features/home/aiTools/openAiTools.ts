import { createListeners } from '@/platform/listeners/createListeners';

export const aiToolsWishes = createListeners<void>();

/** Shows the health tools over whatever tab is in front. */
export const openAiTools = () => aiToolsWishes.tell();
