import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const CombinedCouponsModalScreen = () => <ComingSoonScreen />;

export default CombinedCouponsModalScreen;
