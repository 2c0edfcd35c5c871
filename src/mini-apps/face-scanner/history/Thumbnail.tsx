/*
 * Draws the square tile for a history entry in layers: a gradient at the bottom, then either one
 * picture or two halves side by side. `halvesOf` and `pictureOf` split the types between them, so
 * an entry never gets both layers.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { childUrl, type HistoryEntry } from './entries';

/**
 * The colour fills the half behind its picture, and is all that shows if there is neither a
 * picture nor a letter.
 */
type Half = { url?: string; letter?: string; color: string };

/**
 * The order is the order on screen, left to right. Only comparisons have letters, so a child
 * without a picture leaves a plain coloured half.
 */
const halvesOf = ({ type, item }: HistoryEntry): [Half, Half] | undefined => {
  if (type === 'comparison') {
    return [
      { url: item.faceAUrl, letter: 'A', color: colors.faceSkinScannerBlueLight },
      { url: item.faceBUrl, letter: 'B', color: colors.faceSkinScannerSplitPlaceholderOrange },
    ];
  }
  if (type === 'baby') {
    return [
      { url: childUrl(item.boy), color: colors.faceSkinScannerBlueLight },
      { url: childUrl(item.girl), color: colors.faceSkinScannerSplitPlaceholderPink },
    ];
  }
  return undefined;
};

const pictureOf = ({ type, item }: HistoryEntry) => {
  if (type === 'comparison' || type === 'baby') return undefined;
  return type === 'scan' ? item.imageUrl : item.madeUrl;
};

/** The small picture of a result. The scanner's colours are visible if there is none, or if it doesn't load. */
export const Thumbnail = ({ entry }: { entry: HistoryEntry }) => {
  // One url is enough to draw both halves: a comparison with just face A shows that picture on the
  // left and the letter B on the right. With no url at all the halves are left out and the
  // gradient shows.
  const halves = halvesOf(entry);
  const picture = pictureOf(entry);
  return (
    <View style={styles.tile}>
      <LinearGradient
        colors={[colors.faceSkinScannerPrimary, colors.faceSkinScannerPrimaryDark]}
        style={StyleSheet.absoluteFill}
      />
      {picture && <Picture source={picture} fallback={null} style={StyleSheet.absoluteFill} />}
      {halves?.some(({ url }) => url) && (
        <View style={[StyleSheet.absoluteFill, styles.halves]}>
          {halves.map(({ url, letter, color }, index) => (
            <View key={index} style={[styles.half, { backgroundColor: color }]}>
              {url ? (
                <Picture source={url} fallback={null} style={StyleSheet.absoluteFill} />
              ) : (
                letter && <Text text={letter} weight="semibold" style={styles.letter} />
              )}
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

const SIZE = moderateScale(52);

const styles = StyleSheet.create({
  tile: { width: SIZE, height: SIZE, borderRadius: 10, overflow: 'hidden' },
  // The background shows through the gap as a thin line.
  halves: { flexDirection: 'row', gap: 1, backgroundColor: colors.fillLight },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  letter: { color: colors.faceSkinScannerTextSecondary },
});
