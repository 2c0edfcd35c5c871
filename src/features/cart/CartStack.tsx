import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const CartStack = () => <ComingSoonScreen />;

export default CartStack;
