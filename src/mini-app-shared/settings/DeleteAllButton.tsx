import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useBlockClosing } from '@/elements/visit/VisitProvider';
import type { AlertButton } from '@/platform/alerts/AlertContent';
import { reportError } from '@/platform/errorReports/reportError';
import { clearUserFiles } from '@/platform/files/clearUserFiles';
import { useRecordOwnerGuard } from './useRecordOwnerGuard';

type AlertTexts = { title: string; message: string; button?: AlertButton };

type Props = {
  userId: string;
  /** Asks the user to confirm, as nothing can be restored. Calls `goOn` after the last "yes". */
  ask: (goOn: () => void) => void;
  /** Deletes the data, and returns the alert for the user. Rejects if the service still has the data. */
  deleteAll: () => Promise<AlertTexts>;
  failureOf: (error: unknown) => AlertTexts;
};

export const DeleteAllButton = ({ userId, ask, deleteAll, failureOf }: Props) => {
  const { i18n } = useI18n();
  const { ensureIsCurrentUser, showAlertInFront } = useRecordOwnerGuard(userId);
  const { run, isBusy } = useOneAtATime();
  useBlockClosing(isBusy);

  const say = ({ title, message, button }: AlertTexts) => showAlertInFront(title, message, button && [button]);

  const goOn = () =>
    run(async () => {
      if (!ensureIsCurrentUser()) return;
      try {
        const done = await deleteAll();
        await clearUserFiles().catch(reportError);
        say(done);
      } catch (error) {
        reportError(error);
        say(failureOf(error));
      }
    });

  return (
    <Button
      text={i18n.t(isBusy ? 'tool_settings.deleting' : 'tool_settings.delete_all')}
      variant="danger"
      before={!isBusy && <Icon name="trash" size={18} variant="light" />}
      disabled={isBusy}
      loading={isBusy}
      onPress={() => ask(goOn)}
    />
  );
};
