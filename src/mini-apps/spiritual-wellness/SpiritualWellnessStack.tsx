import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const SpiritualWellnessStack = () => <ComingSoonScreen />;

export default SpiritualWellnessStack;
