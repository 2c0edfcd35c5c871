import { useEffect, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { useBlockClosing, useVisit } from '@/elements/visit/VisitProvider';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { confirmDelete } from '@/mini-app-shared/confirmDelete';
import { showAlert } from '@/platform/alerts/showAlert';
import { deleteCustomCup } from '../api/cups';
import type { CustomCup, Drink } from '../api/waterReminderApiClient';
import { AddCupDialog } from '../cups/AddCupDialog';
import { blankCup, useCupDraft } from '../cups/useNewCup';
import { trackWaterReminder } from '../trackWaterReminder';
import { WaterSheet } from '../WaterSheet';
import { ConfirmDialog } from './ConfirmDialog';
import { CupsGridSection } from './CupsGridSection';
import { CustomAmountModal } from './CustomAmountModal';
import { CustomAmountSection } from './CustomAmountSection';
import type { Cup } from './cups';
import { PopularSizesSection } from './PopularSizesSection';
import { parseMillilitres } from './parseMillilitres';

const propertiesOf = ({ id, name, amountMl }: Cup) => ({ cupId: id, cupName: name, cupMlAmount: amountMl });

type Props = {
  userId: string;
  visible: boolean;
  customCups: CustomCup[];
  /** Today's total on the page, in millilitres. */
  intake: number;
  /** Resolves when the drink was saved, or the user was told of the failure. `seen` is today's total when the sheet opened. */
  onLogWater: (drink: Drink, seen: number) => Promise<unknown>;
  onClose: () => void;
};

const WaterLog = ({ userId, visible, customCups, intake, onLogWater, onClose }: Props) => {
  const { t } = useI18n('drink_water_reminder');
  const [seen] = useState(intake);
  const [customMl, setCustomMl] = useState('');
  const [entry, setEntry] = useState({ isOpen: false, text: '' });
  const [pendingLog, setPendingLog] = useState<Drink>();
  const [cup, setCup] = useCupDraft();
  const { run, isBusy: isLogging } = useOneAtATime();
  const visit = useVisit();
  const showError = useShowError();
  useBlockClosing(isLogging);

  useEffect(() => {
    trackWaterReminder.logWaterIntakeView();
  }, []);

  const chooseCup = (cup: Cup) => {
    trackWaterReminder.logWaterIntakeQuickAddCardClick(propertiesOf(cup));
    setPendingLog({ amountMl: cup.amountMl, cupId: cup.id, cupName: cup.name });
  };

  const chooseSize = (ml: number) => {
    trackWaterReminder.logWaterIntakePopularSizesCardClick({ popularCupSizeMl: ml });
    setPendingLog({ amountMl: ml });
  };

  /** Returns `false` if the text contains no amount. */
  const chooseAmount = (text: string) => {
    const amountMl = parseMillilitres(text);
    if (!amountMl) {
      showAlert(t('log_modal.invalid_amount_title'), t('log_modal.invalid_amount_message'));
      return false;
    }
    trackWaterReminder.logWaterIntakeCustomAmountLogWaterIntakeButtonClick({ customCupSizeMl: amountMl });
    setPendingLog({ amountMl });
    return true;
  };

  const acceptEntry = () => {
    if (!chooseAmount(entry.text)) return;
    setCustomMl(entry.text);
    setEntry({ ...entry, isOpen: false });
  };

  const confirm = () =>
    run(async () => {
      if (!pendingLog) return;
      const { amountMl, cupId, cupName } = pendingLog;
      trackWaterReminder.logWaterIntakeAddTodaysIntakeAddButtonClick({ cupId, cupName, cupMlAmount: amountMl });
      await onLogWater(pendingLog, seen);
      visit.close();
    });

  const deleteCup = async (cup: Cup) => {
    trackWaterReminder.logWaterIntakeQuickAddDeleteCupConfirmDelete(propertiesOf(cup));
    try {
      await deleteCustomCup(userId, cup.id);
    } catch (error) {
      showError(error, t('log_modal.error_log_title'), t('log_modal.error_delete_cup'));
    }
  };

  const askToRemove = (cup: Cup) => {
    trackWaterReminder.logWaterIntakeQuickAddDeleteCupLongPress(propertiesOf(cup));
    const message = t('log_modal.delete_cup_message', { cupName: cup.name });
    confirmDelete(t('log_modal.delete_cup_title'), message, () => deleteCup(cup));
  };

  const dialog = () => {
    if (pendingLog) {
      return (
        <ConfirmDialog
          pendingLog={pendingLog}
          isLogging={isLogging}
          onConfirm={confirm}
          onCancel={() => setPendingLog(undefined)}
        />
      );
    }
    return cup && <AddCupDialog userId={userId} onClose={() => setCup(undefined)} />;
  };

  return (
    <WaterSheet
      visible={visible}
      title={t('log_modal.title')}
      subtitle={t('log_modal.subtitle')}
      dialog={dialog()}
      onClose={onClose}
    >
      <CupsGridSection
        customCups={customCups}
        onCupTap={chooseCup}
        onDeleteCup={askToRemove}
        onAddCupPress={() => {
          trackWaterReminder.logWaterIntakeQuickAddAddCup();
          setCup(blankCup);
        }}
      />
      <PopularSizesSection onSizeTap={chooseSize} />
      <CustomAmountSection
        customMl={customMl}
        onOpenModal={() => setEntry({ isOpen: true, text: customMl })}
        onLogWater={() => chooseAmount(customMl)}
      />
      <CustomAmountModal
        visible={entry.isOpen}
        value={entry.text}
        onValueChange={(text) => setEntry({ ...entry, text })}
        onSave={acceptEntry}
        onClose={() => setEntry({ ...entry, isOpen: false })}
      />
    </WaterSheet>
  );
};

/** Logs a drink by cup, by size or by a typed amount. The user has to confirm it before it is saved. */
export const WaterLogModal = withWindowVisit(WaterLog);
