import { useEffect, useEffectEvent, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useOwner } from '@/health/settings/useOwner';
import { reportError } from '@/platform/errorReports/reportError';
import { periodTrackerApiClient } from '../api/periodTrackerApiClient';
import { captureSettings } from './captureSettings';

export type ReminderKind = 'period' | 'fertility';

/** The service sends the reminders; here they are switched. */
export const useReminders = (userId: string, visible: boolean) => {
  const { i18n } = useI18n();
  const { tell } = useOwner(userId);
  const [reminders, setReminders] = useState({ period: true, fertility: false });
  const [isReading, setReading] = useState(false);
  const { run, isBusy: isSaving } = useOneAtATime();

  const set = (kind: ReminderKind, isOn: boolean) => setReminders((before) => ({ ...before, [kind]: isOn }));

  const loadUserSettings = useEffectEvent(async (isLatest: () => boolean) => {
    // What has just been switched counts, not what was stored before.
    if (isSaving) return;
    setReading(true);
    try {
      const answer = await periodTrackerApiClient.get('/periodTrackerCrud/users/profile', { queries: { userId } });
      const profile = answer?.success === true ? answer.profile : undefined;
      if (profile && isLatest()) {
        setReminders({
          period: profile.periodRemindersEnabled ?? true,
          fertility: profile.fertilityRemindersEnabled ?? false,
        });
      }
    } catch (error) {
      reportError(error);
    }
    if (isLatest()) setReading(false);
  });

  useEffect(() => {
    if (!visible) return;
    let isLatest = true;
    loadUserSettings(() => isLatest);
    return () => {
      isLatest = false;
    };
  }, [visible]);

  const save = async (kind: ReminderKind, isOn: boolean) => {
    const answer = await periodTrackerApiClient.patch(
      '/periodTrackerCrud/users/profile',
      kind === 'period' ? { periodRemindersEnabled: isOn } : { fertilityRemindersEnabled: isOn },
      { queries: { userId } },
    );
    return answer?.success === true;
  };

  const handleReminderToggle = (kind: ReminderKind, isOn: boolean) =>
    run(async () => {
      captureSettings(`reminders_${kind}_reminders_toggle_${isOn ? 'on' : 'off'}`);
      set(kind, isOn);
      if (await save(kind, isOn).catch(reportError)) return;
      set(kind, !isOn);
      tell(i18n.t('texts.oops'), 'Failed to save reminder setting. Please try again.');
    });

  return { reminders, isLocked: isReading || isSaving, handleReminderToggle };
};
