import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const ProductStack = () => <ComingSoonScreen />;

export default ProductStack;
