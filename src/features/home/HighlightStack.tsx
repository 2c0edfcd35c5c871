import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const HighlightStack = () => <ComingSoonScreen />;

export default HighlightStack;
