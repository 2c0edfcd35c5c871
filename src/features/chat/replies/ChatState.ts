import { createContext, useContext } from 'react';

/** The state of the answer to the user's last message. */
export type ChatState = {
  /** The assistant is working on the answer. Only specialists show this, under the newest message. */
  showTypingIndicator: boolean;
  /** The answer can be stopped. */
  isAiGenerating: boolean;
  /** A human agent answers, not the assistant. */
  isAgentMode: boolean;
};

type Context = ChatState & {
  /** To be called when a streamed answer has ended or broken off. */
  onAnswerEnd: (messageId: number) => void;
};

const ChatStateContext = createContext<Context | undefined>(undefined);

export const ChatStateProvider = ChatStateContext.Provider;

export const useChatState = (): Context => {
  const replies = useContext(ChatStateContext);
  if (!replies) throw new Error('useChatState must be used within a ChatStateProvider');
  return replies;
};
