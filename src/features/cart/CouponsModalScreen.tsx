import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const CouponsModalScreen = () => <ComingSoonScreen />;

export default CouponsModalScreen;
