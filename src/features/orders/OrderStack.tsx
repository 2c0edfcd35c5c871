import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const OrderStack = () => <ComingSoonScreen />;

export default OrderStack;
