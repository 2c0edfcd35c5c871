import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useHold } from '@/elements/visit/Place';
import type { AlertButton } from '@/platform/alerts/AlertContent';
import { reportError } from '@/platform/errorReports/reportError';
import { forgetFiles } from '@/platform/files/forgetFiles';
import { useOwner } from './useOwner';

type Told = { title: string; message: string; button?: AlertButton };

type Props = {
  userId: string;
  /** Nothing comes back: asks them, and goes on with their last "yes". */
  ask: (goOn: () => void) => void;
  /** Rejects when the service still has it. Gives what they are told. */
  deleteAll: () => Promise<Told>;
  failureOf: (error: unknown) => Told;
};

export const DeleteAllButton = ({ userId, ask, deleteAll, failureOf }: Props) => {
  const { i18n } = useI18n();
  const { checkIsHere, tell } = useOwner(userId);
  const { run, isBusy } = useOneAtATime();
  useHold(isBusy);

  const say = ({ title, message, button }: Told) => tell(title, message, button && [button]);

  const goOn = () =>
    run(async () => {
      if (!checkIsHere()) return;
      try {
        const done = await deleteAll();
        await forgetFiles().catch(reportError);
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
