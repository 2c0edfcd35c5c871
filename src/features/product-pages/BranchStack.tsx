import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const BranchStack = () => <ComingSoonScreen />;

export default BranchStack;
