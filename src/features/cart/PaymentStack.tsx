import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const PaymentStack = () => <ComingSoonScreen />;

export default PaymentStack;
