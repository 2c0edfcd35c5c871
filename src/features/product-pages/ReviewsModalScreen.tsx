import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const ReviewsModalScreen = () => <ComingSoonScreen />;

export default ReviewsModalScreen;
