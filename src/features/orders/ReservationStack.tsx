import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const ReservationStack = () => <ComingSoonScreen />;

export default ReservationStack;
