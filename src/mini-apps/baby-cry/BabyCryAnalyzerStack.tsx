import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const BabyCryAnalyzerStack = () => <ComingSoonScreen />;

export default BabyCryAnalyzerStack;
