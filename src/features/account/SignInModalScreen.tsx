import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const SignInModalScreen = () => <ComingSoonScreen />;

export default SignInModalScreen;
