import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const PeriodTrackerStack = () => <ComingSoonScreen />;

export default PeriodTrackerStack;
