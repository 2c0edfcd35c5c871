import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import { itemsOf } from '@/api/itemsOf';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { BranchesVerticalFlatList } from '@/catalogue/branches/BranchesVerticalFlatList';
import { SearchForm } from '@/elements/inputs/SearchForm';
import { infiniteListProps } from '@/elements/lists/infiniteListProps';
import type { PlainList } from '@/elements/lists/PlainList';
import { Modal } from '@/elements/windows/Modal';
import { useWalkInBranches } from './useWalkInBranches';

type Props = {
  visible: boolean;
  onClose: () => void;
  branchId?: number;
  brandId?: number;
  orderItemId?: number;
  onChoose: (branchId: number) => void;
};

/** All branches where a bill can be paid, the nearest first. */
export const BranchListSheet = ({ visible, onClose, branchId, brandId, orderItemId, onChoose }: Props) => {
  const { i18n } = useI18n();
  const { userLocation, isFetched } = useUserLocation();
  const [text, setText] = useState('');
  const list = useRef<PlainList<BranchDataItemSchema>>(null);
  const branches = useWalkInBranches(
    { q: text || undefined, user_location: userLocation, brand_id: brandId, order_item_id: orderItemId },
    visible && isFetched,
  );
  const search = (next: string) => {
    setText(next);
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <Modal
      fillsBottom
      visible={visible}
      title={i18n.t('texts.service_providers_near_you')}
      modalControls={TALL}
      onRequestClose={onClose}
    >
      <SearchForm
        placeholder={i18n.t('inputs.enter_branch_name')}
        defaultValues={{ text }}
        style={styles.search}
        onSearch={search}
      />
      <BranchesVerticalFlatList
        {...infiniteListProps(branches)}
        data={branches.data && itemsOf(branches.data.pages)}
        isLoading={branches.isPending}
        scrollListRef={list}
        variant="secondary"
        selectedBranchId={branchId}
        textParam={text}
        onSelectBranch={({ id }) => onChoose(id)}
      />
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { height: '90%' },
  search: { marginTop: 16, marginBottom: 12, marginHorizontal: 15 },
});

const TALL = { modalOptionsContainerStyle: styles.sheet };
