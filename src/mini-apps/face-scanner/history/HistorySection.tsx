import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import type { HistoryItemType } from '../api/types';
import { FEATURE_ICON_IMAGES } from '../features/historyKinds';
import type { HistoryEntry } from './entries';
import { HistoryItemRow } from './HistoryItemRow';

type Props = {
  title: string;
  type: HistoryItemType;
  entries: HistoryEntry[];
  onItemPress: (entry: HistoryEntry) => void;
};

/** All results of one kind. */
export const HistorySection = ({ title, type, entries, onItemPress }: Props) => (
  <View role="region" aria-label={title} style={styles.section}>
    <View style={styles.head}>
      <Picture
        source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${FEATURE_ICON_IMAGES[type]}`}
        fallback={null}
        contentFit="contain"
        style={styles.picture}
      />
      <Text text={title} size="lg" weight="semibold" role="heading" style={styles.title} />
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

const { faceSkinScannerBlue, faceSkinScannerBlueLight, faceSkinScannerCardBorder } = LightTheme.colors;

const PICTURE = moderateScale(24);

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: PICTURE, height: PICTURE },
  title: { flexShrink: 1 },
  badge: { minWidth: 24, paddingHorizontal: 8, borderRadius: 10, backgroundColor: faceSkinScannerBlueLight },
  count: { color: faceSkinScannerBlue, textAlign: 'center' },
  card: { borderWidth: 1, borderRadius: 16, borderColor: faceSkinScannerCardBorder, overflow: 'hidden' },
});
