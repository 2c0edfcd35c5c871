import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const PackagesModalScreen = () => <ComingSoonScreen />;

export default PackagesModalScreen;
