/*
 * Holds the shared look of the scanner's step pages: cards, option tiles, example rows, toggles
 * and result pictures. A few plain objects come first and are spread into the style sheet, where
 * later properties override theirs. The "selected" styles carry just the differences, so they must
 * follow the base style in a style array. Sizes and colours changed here show on each page that
 * uses them.
 */
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

/**
 * Already scaled, so it must not go through moderateScale again.
 */
const GAP = moderateScale(12);

/**
 * Also spread into the toggle, which replaces the padding of 16 with 4 so that its parts sit close
 * to the edge. "as const" keeps literal types where the object is spread.
 */
const card = {
  padding: moderateScale(16),
  borderWidth: 1,
  borderRadius: moderateScale(16),
  borderColor: colors.borderDefault,
  backgroundColor: colors.fillLight,
} as const;

/**
 * The base of the options for styles, pets and document types, which add their own width. The pet
 * option also sets paddingVertical, which wins over the general padding: 16 above and below, still
 * 10 at the sides. In the two-column layout a tile is 48% wide, so two take 96% and the remaining
 * 4% becomes the space between them. A third tile would not fit and wraps.
 */
const tile = {
  alignItems: 'center',
  justifyContent: 'center',
  gap: moderateScale(4),
  padding: moderateScale(10),
  borderWidth: 1,
  borderRadius: moderateScale(12),
  borderColor: colors.borderDefault,
  backgroundColor: colors.fillLight,
} as const;

/**
 * Rows that wrap when they are full. Styles that need another gap must set it after the spread, as
 * the documents do with 8 instead of 12. Without "as const", "row" and "wrap" would widen to
 * string, which the style types reject.
 */
const wrapped = { flexDirection: 'row', flexWrap: 'wrap', gap: GAP } as const;

/**
 * Takes the unscaled side and scales it here, so callers pass plain numbers such as 140 or 100.
 * Width and height go through the same function and stay equal. The background marks the place of
 * a picture that isn't drawn yet.
 */
const square = (side: number) => ({
  width: moderateScale(side),
  height: moderateScale(side),
  borderRadius: moderateScale(12),
  backgroundColor: colors.faceSkinScannerBackground,
});

/** Styles for the steps of the photo transforms. Other tools of the scanner use some of them, too. */
export const sharedTransformStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.faceSkinScannerBackground },
  content: { gap: moderateScale(16), padding: moderateScale(16) },
  card,
  cardTitle: { marginBottom: GAP },

  exampleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: GAP },
  example: { alignItems: 'center', gap: moderateScale(6) },
  exampleImage: square(140),
  documents: { ...wrapped, justifyContent: 'center', gap: moderateScale(8) },
  document: {
    flexDirection: 'row',
    gap: moderateScale(4),
    paddingHorizontal: moderateScale(10),
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerBackground,
  },

  /** The background is visible until the photo has loaded. */
  preview: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerCardBorder,
  },

  options: { ...wrapped, justifyContent: 'center' },
  styleOption: { ...tile, width: moderateScale(100), minHeight: moderateScale(90) },
  petOption: { ...tile, width: moderateScale(120), paddingVertical: moderateScale(16) },
  petEmoji: { fontSize: moderateScale(44), lineHeight: moderateScale(56) },
  selectedOption: { borderColor: colors.faceSkinScannerBlue, backgroundColor: colors.faceSkinScannerBlueLight },

  /** Two columns, for documents and pictures. */
  columns: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: GAP },
  typeOption: { ...tile, width: '48%' },
  pictureOption: {
    width: '48%',
    aspectRatio: 0.8,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: moderateScale(12),
    borderColor: colors.borderDefault,
    backgroundColor: colors.faceSkinScannerBackground,
  },
  selectedPicture: { borderWidth: 3, borderColor: colors.faceSkinScannerBlue },
  pictureWords: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: moderateScale(10) },

  toggle: { ...card, flexDirection: 'row', padding: moderateScale(4) },
  togglePart: { flex: 1, alignItems: 'center', paddingVertical: moderateScale(10), borderRadius: moderateScale(12) },
  selectedPart: { backgroundColor: colors.faceSkinScannerBlue },

  age: {
    fontSize: moderateScale(28),
    lineHeight: moderateScale(42),
    color: colors.faceSkinScannerBlue,
    textAlign: 'center',
  },
  ageEnds: { flexDirection: 'row', justifyContent: 'space-between' },

  successBadge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(8),
    padding: GAP,
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerSuccessBadgeBackground,
  },
  successText: { flexShrink: 1, color: colors.faceSkinScannerSuccessBadgeText },
  resultPair: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  resultHalf: { alignItems: 'center', gap: moderateScale(6) },
  resultImage: square(100),
  largeResult: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    overflow: 'hidden',
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerCardBorder,
  },
  styleBadge: {
    position: 'absolute',
    right: GAP,
    bottom: GAP,
    paddingHorizontal: GAP,
    paddingVertical: moderateScale(6),
    borderRadius: moderateScale(16),
    backgroundColor: colors.faceSkinScannerBlue,
  },
  iconActions: { flexDirection: 'row', justifyContent: 'center', gap: moderateScale(40) },
  iconAction: { alignItems: 'center', gap: moderateScale(4), minWidth: moderateScale(64) },
  withoutUse: { opacity: 0.4 },

  spec: { flexDirection: 'row', justifyContent: 'space-between', gap: GAP, paddingVertical: moderateScale(6) },
  specLabel: { color: colors.faceSkinScannerTextSecondary },
});
