/*
 * Shows one result of the history as a pressable row: thumbnail, title, subtitle, date and an
 * arrow. The title comes from the entry's own type, and the press is handed to the parent, which
 * knows the entry.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useToday } from '@/base/time/useToday';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { scannerFeatures } from '../features/scannerFeatures';
import type { HistoryEntry } from './entries';
import { formatShortDate } from './storedTime';
import { subtitleOf } from './subtitleOf';
import { Thumbnail } from './Thumbnail';

type Props = { entry: HistoryEntry; isLast: boolean; onPress: () => void };

export const HistoryItemRow = ({ entry, isLast, onPress }: Props) => {
  const { i18n } = useI18n();
  // `useToday` supplies the day that the date is formatted against. The result may be an empty
  // string; then the date's line is left out, so it takes up no height.
  const date = formatShortDate(entry.item.createdAt, useToday(), i18n);
  return (
    <Pressable role="button" style={dimWhenPressed([styles.row, !isLast && styles.line])} onPress={onPress}>
      <Thumbnail entry={entry} />
      <View style={styles.words}>
        <Text text={i18n.t(scannerFeatures[entry.type].historyTitle)} weight="semibold" numberOfLines={1} />
        <Text text={subtitleOf(entry, i18n)} size="sm" variant="secondary" numberOfLines={1} />
        {date !== '' && <Text text={date} size="xs" variant="secondary" numberOfLines={1} />}
      </View>
      <Icon name="arrowRight" size={16} color={colors.faceSkinScannerTextMuted} />
    </Pressable>
  );
};

/**
 * `words` takes the width left between thumbnail and arrow, which keeps the arrow at the right
 * edge. The last row has no `line`, as the card around the rows draws its own border there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  line: { borderBottomWidth: 1, borderBottomColor: colors.faceSkinScannerCardBorder },
  words: { flex: 1, gap: 1 },
});
