import { requestNotificationsPermissions } from '@/device/permissions/requestNotificationsPermissions';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';

/** Call this when reminders were switched on. Without the phone's permission none would arrive. */
export const allowReminders = async () => {
  try {
    if ((await checkPermission('notifications')) !== 'granted') await requestNotificationsPermissions();
  } catch (error) {
    reportError(error);
  }
};
