import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const BrandStack = () => <ComingSoonScreen />;

export default BrandStack;
