import { appHeaders } from '@/api/client/appHeaders';
import { API_URL, IS_TEST } from '@/base/config';
import { country } from '@/base/country';
import { type AppFlags, INITIAL_FLAGS } from '@/base/flags';
import { device } from '@/platform/device/device';
import { reportError } from '@/platform/errorReports/reportError';
import { isUpdateRequired } from './versions';

export type VersionGate = { state: 'open'; flags: AppFlags } | { state: 'maintenance' } | { state: 'update_required' };

type AppVersionResponse = { minimum_version: string; maintenance: unknown; ai_chat_enabled?: unknown };

const askServer = async (): Promise<VersionGate> => {
  const response = await fetch(`${API_URL}/api/v3/version`, { headers: appHeaders });
  if (!response.ok) return { state: 'maintenance' };
  const { minimum_version, maintenance, ...flags }: AppVersionResponse = await response.json();
  if (maintenance) return { state: 'maintenance' };
  if (isUpdateRequired(device.readableVersion, minimum_version)) return { state: 'update_required' };
  return { state: 'open', flags: { ...flags, ai_chat_enabled: Boolean(flags.ai_chat_enabled) } };
};

/** A failed check counts as maintenance. */
export const checkVersion = async (): Promise<VersionGate> => {
  if (!country.hasShop || IS_TEST) return { state: 'open', flags: INITIAL_FLAGS };
  try {
    return await askServer();
  } catch (error) {
    reportError(error);
    return { state: 'maintenance' };
  }
};
