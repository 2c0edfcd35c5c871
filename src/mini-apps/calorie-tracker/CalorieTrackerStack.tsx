import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const CalorieTrackerStack = () => <ComingSoonScreen />;

export default CalorieTrackerStack;
