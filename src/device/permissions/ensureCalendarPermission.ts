import { i18n } from '@/base/texts/i18n';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

const ask = async (
  permission: 'read_calendar' | 'write_calendar',
  title: 'permissions.calendar_title' | 'permissions.calendar_write_title',
) => {
  const answer = await requestPermission(permission, {
    title: i18n.t(title),
    message: i18n.t('permissions.calendar_description'),
    buttonPositive: i18n.t('buttons.ok'),
    buttonNegative: i18n.t('buttons.cancel'),
  });
  return answer === 'granted';
};

/** Whether the app may add events to the user's calendar. Asks the user if necessary. */
export const ensureCalendarPermission = async () => {
  const read = await checkPermission('read_calendar');
  const write = await checkPermission('write_calendar');
  // Phones grant both together. One that calls writing "blocked" won't ask again, but adding the event may still work.
  if (read === 'granted' && (write === 'granted' || write === 'blocked')) return true;
  return (
    (await ask('read_calendar', 'permissions.calendar_title')) &&
    (await ask('write_calendar', 'permissions.calendar_write_title'))
  );
};
