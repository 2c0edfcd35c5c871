import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const TabHomeScreen = () => <ComingSoonScreen />;
