import { createContext, useContext } from 'react';
import type { SpecialistId } from '@/base/specialists';
import type { TextKey } from '@/base/texts/table';

/** The main assistant, its specialists, and `ehr`, the chat about a medical report. */
export type ChatAppId = 'main' | SpecialistId | 'ehr';

export type ChatConfig = {
  /** Also the chat's name in analytics. */
  id: ChatAppId;
  nameKey: TextKey;
  descriptionKey?: TextKey;
  /** The assistant's application id on the chat service. */
  appId: string;
  /** The storage key under which the phone keeps the channel's URL. */
  storageKey: string;
  botUserId: string;
  channelNamePrefix: string;
  /** The face in the chat. The header has the cart for "ruvo", and emergency numbers for "doctor". */
  assistant: 'ruvo' | 'doctor';
};

const ChatConfigContext = createContext<ChatConfig | undefined>(undefined);

export const ChatConfigProvider = ChatConfigContext.Provider;

/** The configuration of the open chat. */
export const useChatConfig = (): ChatConfig => {
  const config = useContext(ChatConfigContext);
  if (!config) throw new Error('useChatConfig must be used within a ChatConfigProvider');
  return config;
};
