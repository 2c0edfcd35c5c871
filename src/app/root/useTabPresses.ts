import type { TabsThParams } from '@/base/routes/params';
import { haptics } from '@/elements/haptics';
import { openAiTools } from '@/features/home/aiTools/openAiTools';
import { useChatTabPress } from './useChatTabPress';
import { useProfileTabPress } from './useProfileTabPress';

export type PressedTab = 'tab_chat' | 'tab_profile' | 'tab_ai_tools';

/** The tabs that run an action when pressed. All others just show their page. */
export const useTabPresses = (): Partial<Record<keyof TabsThParams, () => void>> & Record<PressedTab, () => void> => ({
  tab_chat: useChatTabPress(),
  tab_profile: useProfileTabPress(),
  tab_ai_tools: () => {
    haptics.softTap();
    openAiTools();
  },
});
