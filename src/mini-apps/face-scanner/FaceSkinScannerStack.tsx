import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const FaceSkinScannerStack = () => <ComingSoonScreen />;

export default FaceSkinScannerStack;
