import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const OfflinePaymentStack = () => <ComingSoonScreen />;

export default OfflinePaymentStack;
