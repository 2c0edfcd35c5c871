import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const TabHomeIndoScreen = () => <ComingSoonScreen />;
