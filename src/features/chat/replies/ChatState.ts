import { createContext, useContext } from 'react';

/** Where the answer to the person's last message stands. */
export type ChatState = {
  /** The assistant works on it: specialists say so under the newest message. */
  showTypingIndicator: boolean;
  /** It can be stopped. */
  isAiGenerating: boolean;
  /** A person of the team answers. */
  isAgentMode: boolean;
};

type Context = ChatState & {
  /** A streamed answer has ended, or broken off. */
  onAnswerEnd: (messageId: number) => void;
};

const ChatStateContext = createContext<Context | undefined>(undefined);

export const ChatStateProvider = ChatStateContext.Provider;

export const useChatState = (): Context => {
  const replies = useContext(ChatStateContext);
  if (!replies) throw new Error('useChatState must be used within a RepliesProvider');
  return replies;
};
