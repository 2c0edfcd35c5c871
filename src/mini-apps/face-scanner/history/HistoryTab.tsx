/*
 * Loads the user's stored results and lists them in one section per group; pressing an item opens
 * the window that suits its type. The query cache holds the list, while the `opened` state holds
 * the entry on show, or undefined when no window is open. A deletion starts in the window, comes
 * back here through `onDelete`, and changes the cached list only after the service call has
 * succeeded.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Loader } from '@/elements/Loader';
import { NotLoaded } from '@/elements/placeholders/NotLoaded';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { BabyDetailModal } from './details/BabyDetailModal';
import { ComparisonDetailModal } from './details/ComparisonDetailModal';
import type { DetailProps } from './details/DetailModal';
import { ScanDetailModal } from './details/ScanDetailModal';
import { TransformDetailModal } from './details/TransformDetailModal';
import { type HistoryEntry, removeEntry } from './entries';
import { HistorySection } from './HistorySection';
import { deleteEntry, fetchHistory } from './storedHistory';

/**
 * Chooses the window by the entry's type. The first three get just the item; the default case
 * spreads the whole entry, so that window also learns which type it shows.
 */
const Details = withWindowVisit(({ entry, ...rest }: DetailProps & { entry: HistoryEntry }) => {
  switch (entry.type) {
    case 'scan':
      return <ScanDetailModal item={entry.item} {...rest} />;
    case 'comparison':
      return <ComparisonDetailModal item={entry.item} {...rest} />;
    case 'baby':
      return <BabyDetailModal item={entry.item} {...rest} />;
    default:
      return <TransformDetailModal {...entry} {...rest} />;
  }
});

/** All results that the scanner has stored for the user. */
export const HistoryTab = ({ userId }: { userId: string }) => {
  const { t } = useI18n('face_skin_scanner');
  const [opened, setOpened] = useState<HistoryEntry>();
  const queryClient = useQueryClient();
  // The user id is part of the key, so one user's cached results can't appear for another.
  // `remove` writes to the cache under this same key.
  const queryKey = ['faceSkinScanner', 'history', userId];
  // With `gcTime: 0` the list leaves the cache once nothing uses it.
  const { data, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchHistory(userId),
    gcTime: 0,
  });

  const open = (entry: HistoryEntry) => {
    captureAnalyticsEvent('face_skin_scanner_settings_history_item_click', { type: entry.type });
    setOpened(entry);
  };

  const remove = async (entry: HistoryEntry) => {
    // If this rejects, the steps below are skipped and the error reaches the window that called
    // `onDelete`, which reports it.
    await deleteEntry(userId, entry);
    // Takes the entry out of the list at once, without waiting for the refetch, which isn't
    // awaited. A list that hasn't loaded stays undefined.
    queryClient.setQueryData<typeof data>(queryKey, (known) => known && removeEntry(known, entry));
    refetch();
  };

  const content = () => {
    // A retry after a failed load has no data either, so it shows the loader again instead of the
    // failure message.
    if (!data && isFetching) {
      return (
        <View style={styles.message}>
          <Loader size="large" color={colors.faceSkinScannerBlue} />
          <Text text={t('settings_loading_history')} variant="secondary" />
        </View>
      );
    }
    if (!data) return <NotLoaded onRetry={refetch} />;
    if (data.length === 0) {
      return (
        <View style={styles.message}>
          <Icon name="folderOpenOutline" size={64} color={colors.faceSkinScannerPlaceholderIcon} />
          <Text text={t('settings_no_history')} size="lg" weight="semibold" />
          <Text text={t('settings_no_history_desc')} variant="secondary" textAlign="center" />
        </View>
      );
    }
    return data.map(({ type, entries }) => (
      <HistorySection key={type} type={type} entries={entries} onItemPress={open} />
    ));
  };

  return (
    <>
      {content()}
      <Details
        {...(opened ? { visible: true, entry: opened, onDelete: () => remove(opened) } : { visible: false })}
        userId={userId}
        onClose={() => setOpened(undefined)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  message: { flex: 1, minHeight: 320, alignItems: 'center', justifyContent: 'center', gap: 10 },
});
