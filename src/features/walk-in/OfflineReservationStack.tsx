import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const OfflineReservationStack = () => <ComingSoonScreen />;

export default OfflineReservationStack;
