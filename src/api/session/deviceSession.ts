import { useQuery } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';
import { createStore } from '../createStore';
import { storedSession } from './storedSession';

/** Identifies this installation, whoever is signed in. Used for guests' carts, the chat and the health tools. */
type DeviceSessionState = { id?: string };

const stored = storedSession('device_session');

const store = createStore<DeviceSessionState>({
  key: 'device_session',
  empty: {},
  restore: async () => {
    const known = await stored.read();
    if (known.id) return known;
    const made = { id: randomUUID() };
    await stored.write(made);
    return made;
  },
});

export const useDeviceSession = () => useQuery(store.query);
export const readDeviceSession = store.read;
export const getDeviceSession = store.get;
