import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const DrinkWaterReminderStack = () => <ComingSoonScreen />;

export default DrinkWaterReminderStack;
