/*
 * Loads the reminder settings while the screen is visible and saves each switch as it is flipped.
 * A change is written to the query cache first, so the switch moves at once, and is then sent to
 * the service. If saving fails, the cache is either set back or loaded again, depending on the
 * error. While a load or a save is running, isLocked is true.
 */
import { useQuery } from '@tanstack/react-query';
import { isAlreadyExplained } from '@/api/client/writeOnce';
import { queryClient } from '@/api/queryClient';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { allowReminders } from '@/mini-app-shared/allowReminders';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import { useRecordOwnerGuard } from '@/mini-app-shared/settings/useRecordOwnerGuard';
import { reportError } from '@/platform/errorReports/reportError';
import { changeProfile } from '../state/changeProfile';
import { fetchPeriodProfile } from '../state/fetchPeriodProfile';
import { trackPeriodSettings } from './trackPeriodSettings';

const FIELDS = { period: 'periodRemindersEnabled', fertility: 'fertilityRemindersEnabled' } as const;

export type ReminderKind = keyof typeof FIELDS;

/**
 * Comes out as { periodRemindersEnabled?: boolean; fertilityRemindersEnabled?: boolean }, so a
 * kind added to FIELDS is included here too.
 */
type Reminders = { [Kind in ReminderKind as (typeof FIELDS)[Kind]]?: boolean };

/** Switches the reminders on and off. They are sent by the service. */
export const useReminders = (userId: string, visible: boolean) => {
  const { i18n, t } = useI18n('period_tracker');
  const { showAlertInFront } = useRecordOwnerGuard(userId);
  const { run, isBusy: isSaving } = useOneAtATime();
  const queryKey = ['period_tracker_reminders', userId];
  const {
    data: profile,
    isFetching,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: (): Promise<Reminders> => fetchPeriodProfile(userId),
    enabled: visible,
    gcTime: 0,
  });

  const set = async (change: Reminders) => {
    // A running request may return the old settings.
    await queryClient.cancelQueries({ queryKey });
    // Merges, so that changing one reminder keeps the value of the other.
    queryClient.setQueryData<Reminders>(queryKey, (before) => ({ ...before, ...change }));
  };

  const handleReminderToggle = (kind: ReminderKind, isOn: boolean) =>
    run(async () => {
      trackPeriodSettings(`reminders_${kind}_reminders_toggle_${isOn ? 'on' : 'off'}`);
      const change = { [FIELDS[kind]]: isOn };
      await set(change);
      try {
        await requireSuccess(changeProfile(userId, change, t(`settings.${kind}_reminders`)));
        // Written a second time because a load that began during the save may have put the old
        // value back.
        await set(change);
      } catch (error) {
        reportError(error);
        // The outcome may be unknown: load the setting that the service has now.
        if (isAlreadyExplained(error)) return refetch();
        // A switch has two positions, so the opposite of the wanted value is the one before. Only
        // this kind is set back.
        await set({ [FIELDS[kind]]: !isOn });
        showAlertInFront(i18n.t('texts.oops'), 'Failed to save reminder setting. Please try again.');
        return;
      }
      // Reached only after a successful save. It stands outside the try, so a problem here does
      // not undo the saved setting.
      if (isOn) await allowReminders();
    });

  return {
    reminders: {
      period: profile?.periodRemindersEnabled ?? true,
      fertility: profile?.fertilityRemindersEnabled ?? false,
    },
    // Without the profile nobody knows whether the reminders are on.
    isLocked: !profile || isFetching || isSaving,
    handleReminderToggle,
  };
};
