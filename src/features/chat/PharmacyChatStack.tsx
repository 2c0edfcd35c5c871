import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const PharmacyChatStack = () => <ComingSoonScreen />;

export default PharmacyChatStack;
