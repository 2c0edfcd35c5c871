import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const BranchesModalScreen = () => <ComingSoonScreen />;

export default BranchesModalScreen;
