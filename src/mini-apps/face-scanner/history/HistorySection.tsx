/*
 * Draws a heading with icon, title and count, and below it a card with one `HistoryItemRow` per
 * entry. Rows appear in the order of `entries`; nothing is sorted or filtered here. An empty list
 * would still show the heading, with a count of 0 and an empty card.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { HistoryItemType } from '../api/types';
import { scannerFeatures } from '../features/scannerFeatures';
import { ScannerPicture } from '../ScannerPicture';
import type { HistoryEntry } from './entries';
import { HistoryItemRow } from './HistoryItemRow';

type Props = {
  /**
   * Sets only the heading. Each row takes its title from its own entry, so the caller must pass
   * entries of this same type.
   */
  type: HistoryItemType;
  entries: HistoryEntry[];
  /**
   * Receives the whole entry, as a row reports its press without arguments.
   */
  onItemPress: (entry: HistoryEntry) => void;
};

/** All results of one kind in the history. */
export const HistorySection = ({ type, entries, onItemPress }: Props) => {
  const { i18n } = useI18n();
  const { icon, historyTitle } = scannerFeatures[type];
  const title = i18n.t(historyTitle);
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <View style={styles.head}>
        <ScannerPicture file={icon} size={moderateScale(24)} />
        <Heading text={title} size="lg" style={styles.title} />
        <View style={styles.badge}>
          <Text text={String(entries.length)} size="xs" weight="semibold" style={styles.count} />
        </View>
      </View>
      <View style={styles.card}>
        {entries.map((entry, index) => (
          <HistoryItemRow
            key={entry.item.id}
            entry={entry}
            isLast={index === entries.length - 1}
            onPress={() => onItemPress(entry)}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * The title may shrink, so a long one leaves room for the badge. `overflow` clips the rows to the
 * card's rounded corners.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: { minWidth: 24, paddingHorizontal: 8, borderRadius: 10, backgroundColor: colors.faceSkinScannerBlueLight },
  count: { color: colors.faceSkinScannerBlue, textAlign: 'center' },
  card: { borderWidth: 1, borderRadius: 16, borderColor: colors.faceSkinScannerCardBorder, overflow: 'hidden' },
});
