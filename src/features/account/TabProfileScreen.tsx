import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const TabProfileScreen = () => <ComingSoonScreen />;

export default TabProfileScreen;
