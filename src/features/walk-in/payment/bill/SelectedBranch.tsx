import { StyleSheet, View } from 'react-native';
import { Loader } from '@/elements/Loader';
import { BranchCardLocation } from '../branch/BranchCardLocation';
import { useBranch } from '../branch/useBranch';

const SIDE = 88;

type Props = { branchId: number; orderItemId?: number; onPressChange?: () => void; disabled: boolean };

export const SelectedBranch = ({ branchId, orderItemId, onPressChange, disabled }: Props) => {
  const { data, isPlaceholderData } = useBranch({ location_id: branchId, order_item_id: orderItemId }, true);
  // Don't show the previous branch while the new one loads: users must not pay at another branch than they see.
  if (!data || (isPlaceholderData && Number(data.data.id) !== branchId)) {
    return (
      <View style={styles.waiting}>
        <Loader />
      </View>
    );
  }
  const branch = { ...data.data.attributes, address: undefined };
  return <BranchCardLocation branch={branch} side={SIDE} isPlain onPressChange={onPressChange} disabled={disabled} />;
};

const styles = StyleSheet.create({ waiting: { height: SIDE, justifyContent: 'center' } });
