import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const SalonStack = () => <ComingSoonScreen />;

export default SalonStack;
