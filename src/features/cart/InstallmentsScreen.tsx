import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const InstallmentsScreen = () => <ComingSoonScreen />;

export default InstallmentsScreen;
