import { StyleSheet, View } from 'react-native';
import { useUserLocation } from '@/api/session/geolocation';
import { useOfflinePaymentSelectedLocation } from '@/api/walkIn/useOfflinePaymentSelectedLocation';
import { Loader } from '@/elements/Loader';
import { PlaceCard } from '../branch/PlaceCard';

const SIDE = 88;

/** What is known of the branch where the bill is paid. The page and its card ask for the same. */
export const useChosenBranch = (branchId: number | undefined, orderItemId: number | undefined) => {
  const { userLocation, isFetched } = useUserLocation();
  return useOfflinePaymentSelectedLocation({
    queries: { location_id: branchId, user_location: userLocation, order_item_id: orderItemId },
    queryOptions: { enabled: isFetched && branchId !== undefined },
  });
};

type Props = { branchId: number; orderItemId?: number; onPressChange?: () => void; disabled: boolean };

export const SelectedBranch = ({ branchId, orderItemId, onPressChange, disabled }: Props) => {
  const { data, isLoading } = useChosenBranch(branchId, orderItemId);
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        <Loader />
      </View>
    );
  }
  if (!data) return null;
  const branch = { ...data.data.attributes, address: undefined };
  return <PlaceCard branch={branch} side={SIDE} titleSize="base" onPressChange={onPressChange} disabled={disabled} />;
};

const styles = StyleSheet.create({ waiting: { height: SIDE, justifyContent: 'center' } });
