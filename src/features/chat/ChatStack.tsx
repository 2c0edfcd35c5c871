import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';

export const ChatStack = () => <ComingSoonScreen />;

export default ChatStack;
