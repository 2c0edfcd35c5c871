import type { PermissionResult } from '@/platform/permissions/permissions';

export type PermissionState = {
  enabled: boolean;
  /** In English, wherever it is shown. */
  message: string;
  status: PermissionResult;
};

const MESSAGES: Record<PermissionResult, (name: string) => string> = {
  unavailable: (name) => `The ${name} is not available (on this device / in this context)`,
  denied: (name) => `The permission for ${name} has not been requested / is denied but requestable`,
  limited: (name) => `The permission for ${name} is limited: some actions are possible`,
  granted: (name) => `The permission for ${name} is granted`,
  blocked: (name) => `The permission for ${name} is denied and not requestable anymore`,
};

export const createStatePermissions = (status: PermissionResult, name = ''): PermissionState => ({
  enabled: status === 'granted',
  message: MESSAGES[status](name),
  status,
});
