import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const TabDealsScreen = () => <ComingSoonScreen />;

export default TabDealsScreen;
