import { requestNotificationsPermissions } from '@/device/permissions/requestNotificationsPermissions';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';

/**
 * Call this when reminders were switched on. Without the phone's permission none would arrive. Who has refused it isn't asked again.
 */
export const allowReminders = async () => {
  try {
    if ((await checkPermission('notifications')) === 'denied') await requestNotificationsPermissions();
  } catch (error) {
    reportError(error);
  }
};
