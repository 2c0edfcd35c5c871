import { createContext, type Dispatch, type SetStateAction, useContext } from 'react';
import type { ChatMessage } from '@/platform/chat/types';

type Edited = [message: ChatMessage | undefined, setMessage: Dispatch<SetStateAction<ChatMessage | undefined>>];

const EditedMessageContext = createContext<Edited>([undefined, () => {}]);

export const EditedMessageProvider = EditedMessageContext.Provider;

/** The message that is being edited in this page's composer. */
export const useEditedMessage = () => useContext(EditedMessageContext);
