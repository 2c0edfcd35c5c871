import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const EhrStack = () => <ComingSoonScreen />;

export default EhrStack;
