import { haptics } from '@/elements/haptics';
import { openAiTools } from '@/features/home/aiTools/openAiTools';

export const useAiToolsTabPress = () => () => {
  haptics.softTap();
  openAiTools();
};
