import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePullToRefresh } from '@/elements/lists/usePullToRefresh';
import { ScrollView } from '@/elements/ScrollView';
import type { AppointmentRecord } from './appointmentValues';
import { ReservationProductCard } from './ReservationProductCard';

type Props = {
  record: AppointmentRecord;
  onRefresh: () => unknown;
  ref?: Ref<ScrollView>;
  /** Nothing is below the page: adds padding for the system's navigation bar. */
  isLast?: boolean;
  children: ReactNode;
};

/** The purchased package, above the steps of its appointment. */
export const AppointmentPage = ({ record, onRefresh, isLast = false, ref, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const refreshControl = usePullToRefresh(onRefresh);
  return (
    <ScrollView
      ref={ref}
      refreshControl={refreshControl}
      style={styles.page}
      contentContainerStyle={[styles.content, isLast && { paddingBottom: bottom + 12 }]}
    >
      <ReservationProductCard {...record} />
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, content: { gap: 8, padding: 12 } });
