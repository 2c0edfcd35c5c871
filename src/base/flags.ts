import { createContext, use } from 'react';

/** Feature flags from the version check, fixed until the next launch. */
export type AppFlags = { ai_chat_enabled: boolean } & Record<string, unknown>;

export const INITIAL_FLAGS: AppFlags = { ai_chat_enabled: false };

/** Contains the feature flags and nothing else. */
export const AppContext = createContext<AppFlags>(INITIAL_FLAGS);

/** Returns the feature flags. */
export const useAppContext = () => use(AppContext);
