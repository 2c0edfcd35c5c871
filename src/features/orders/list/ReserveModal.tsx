import { View } from 'react-native';
import type { OrderItemSummarySchema } from '@/api/orders/schemas';
import { useI18n } from '@/base/texts/useI18n';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Text } from '@/elements/Text';
import { ToastProvider } from '@/elements/toast/ToastProvider';
import { Modal } from '@/elements/windows/Modal';
import { useProviderContact } from '../contact/useProviderContact';

type Props = {
  /** The item to book an appointment for. The window is open while there is one. */
  item: Pick<OrderItemSummarySchema['attributes'], 'slug' | 'branches' | 'reservation_status'> | undefined;
  phoneNumber: string;
  onClose: () => void;
};

/** For items whose appointments are made with a branch directly: offers the branches to contact. */
export const ReserveModal = ({ item, phoneNumber, onClose }: Props) => {
  const { i18n } = useI18n();
  const { contact, contactWindow } = useProviderContact();
  const { slug = '', branches, reservation_status } = item ?? {};
  const subject = { slug, phoneNumber, reservationStatus: reservation_status };

  const choose = ({ id }: { id: number }) =>
    contact(subject, branches?.find((branch) => Number(branch.id) === id)?.attributes);

  return (
    <Modal fillsBottom visible={item !== undefined} title={i18n.t('inputs.select_branch')} onRequestClose={onClose}>
      {/* The app's own toasts would be hidden behind this sheet. */}
      <ToastProvider>
        <View style={sheetStyles.body}>
          <BranchesVerticalFlatList
            data={branches ?? []}
            variant="secondary"
            hasMarks={false}
            onSelectBranch={choose}
            HeaderComponent={
              <Text
                text={i18n.t('texts.directly_inform_branch')}
                size="sm"
                variant="secondary"
                style={{ paddingHorizontal: 16 }}
              />
            }
          />
        </View>
        {contactWindow}
      </ToastProvider>
    </Modal>
  );
};
