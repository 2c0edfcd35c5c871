import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const ProfileStack = () => <ComingSoonScreen />;

export default ProfileStack;
