import { createContext, useContext } from 'react';
import type { SpecialistId } from '@/base/specialists';
import type { TextKey } from '@/base/texts/table';

/** The assistant, its specialists, and the room in which a medical report is read. */
export type ChatAppId = 'main' | SpecialistId | 'ehr';

export type ChatConfig = {
  /** Also what analytics call the chat. */
  id: ChatAppId;
  nameKey: TextKey;
  descriptionKey?: TextKey;
  /** Its application on the chat service. */
  appId: string;
  /** Where the phone remembers the channel. */
  storageKey: string;
  botUserId: string;
  channelNamePrefix: string;
  /** Whose face the chat shows. Ruvo's header leads to the cart, a doctor's says whom to call in an emergency. */
  assistant: 'ruvo' | 'doctor';
};

const ChatConfigContext = createContext<ChatConfig | undefined>(undefined);

export const ChatConfigProvider = ChatConfigContext.Provider;

/** The chat that is open. */
export const useChatConfig = (): ChatConfig => {
  const config = useContext(ChatConfigContext);
  if (!config) throw new Error('useChatConfig must be used within a ChatConfigProvider');
  return config;
};
