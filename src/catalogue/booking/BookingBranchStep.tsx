import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { ButtonInput } from '@/elements/inputs/ButtonInput';
import { Modal } from '@/elements/windows/Modal';
import { BranchesVerticalFlatList } from '../branches/BranchesVerticalFlatList';
import { sheetStyles } from '../sheetStyles';
import { BookingStep } from './BookingStep';
import { ReservationSelectedBranch } from './ReservationSelectedBranch';

type Props = {
  branches: BranchDataItemSchema[];
  isLoading?: boolean;
  /** Set if the branches couldn't be loaded. */
  onRetry?: () => unknown;
  chosenId: number | undefined;
  onChoose: (id: number) => void;
  disabled: boolean;
};

/** The first step of a booking: everything else depends on the branch. */
export const BookingBranchStep = ({ branches, isLoading, onRetry, chosenId, onChoose, disabled }: Props) => {
  const { i18n } = useI18n();
  const [isOpen, setOpen] = useState(false);
  const chosen = branches.find(({ id }) => Number(id) === chosenId);

  // The marketplace may mark the branch that was chosen at the purchase: preselect it, unless the user has chosen one.
  const suggested = branches.find(({ attributes }) => attributes.selected)?.id;
  const suggest = useEffectEvent((id: string) => {
    if (!chosenId) onChoose(Number(id));
  });
  useEffect(() => {
    if (suggested) suggest(suggested);
  }, [suggested]);

  const open = () => {
    if (!disabled) setOpen(true);
  };
  const choose = ({ id }: { id: number }) => {
    onChoose(id);
    setOpen(false);
  };

  return (
    <BookingStep number={1} title={i18n.t('inputs.choose_branch')}>
      <View>
        {chosenId ? (
          <ReservationSelectedBranch branch={chosen?.attributes ?? {}} onPressChange={open} />
        ) : (
          <ButtonInput placeholder={i18n.t('inputs.where_would_like_to_go')} disabled={disabled} onPress={open} />
        )}
        <Modal
          fillsBottom
          visible={isOpen}
          title={i18n.t('inputs.select_branch')}
          onRequestClose={() => setOpen(false)}
        >
          <View style={sheetStyles.body}>
            <BranchesVerticalFlatList
              data={branches}
              isLoading={isLoading}
              onRetryAll={onRetry}
              variant="secondary"
              selectedBranchId={chosenId}
              onSelectBranch={choose}
            />
          </View>
        </Modal>
      </View>
    </BookingStep>
  );
};
