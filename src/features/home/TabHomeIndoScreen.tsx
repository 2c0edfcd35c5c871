import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import type { TabsIndoParams } from '@/base/routes/params';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import { useUrlBrowser } from './useUrlBrowser';

export const TabHomeIndoScreen = ({ route }: BottomTabScreenProps<TabsIndoParams, 'tab_home'>) => {
  useUrlBrowser(route.params?.url ?? '');
  return <ComingSoonScreen />;
};
