import { open } from '@/base/routes/moves';
import { haptics } from '@/elements/haptics';

export const useAiToolsTabPress = () => () => {
  haptics.softTap();
  open('coming_soon_modal');
};
