import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const FaqModalScreen = () => <ComingSoonScreen />;

export default FaqModalScreen;
