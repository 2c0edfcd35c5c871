import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const DiscountMapStack = () => <ComingSoonScreen />;

export default DiscountMapStack;
