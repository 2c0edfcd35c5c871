/*
 * Draws two halves next to each other, each with a picture or placeholder and its words over a
 * dark gradient at the bottom. Pressing a half passes its url to the caller, which decides how to
 * enlarge it. A half without a url can't be pressed and shows no hint.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { LinearGradient } from '@/elements/LinearGradient';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { EnlargeHint } from './EnlargeHint';

type Half = {
  /**
   * Also the React key of the half, so the two labels must differ. The same goes for the texts in
   * `lines` within one half.
   */
  label: string;
  url?: string;
  /** Shown below the label. */
  lines?: string[];
  /** Shown if there is no picture. */
  placeholder?: ReactNode;
};

type Props = { halves: [Half, Half]; hint?: string; onPress: (url: string) => void };

/** Two pictures side by side. */
export const SplitCard = ({ halves, hint, onPress }: Props) => (
  <View style={styles.card}>
    {halves.map(({ label, url, lines = [], placeholder }) => (
      <Pressable
        key={label}
        role={url ? 'button' : undefined}
        disabled={!url}
        style={dimWhenPressed(styles.half)}
        onPress={() => url && onPress(url)}
      >
        {url ? <Picture source={url} fallback={null} style={StyleSheet.absoluteFill} /> : placeholder}
        <LinearGradient colors={['transparent', colors.faceSkinScannerOverlayDark]} style={styles.words}>
          <Text text={label} weight="semibold" variant="light" textAlign="center" />
          {lines.map((line) => (
            <Text key={line} text={line} size="sm" variant="light" textAlign="center" />
          ))}
        </LinearGradient>
        {url && <EnlargeHint text={hint} />}
      </Pressable>
    ))}
  </View>
);

/**
 * Picture and words are both absolute, so `half` needs its own height, and its centring affects
 * just the placeholder. The card clips the halves to its round corners, and its background shows
 * through the gap as a line.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 2, borderRadius: 20, overflow: 'hidden', backgroundColor: colors.fillLight },
  half: {
    flex: 1,
    height: moderateScale(260),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.faceSkinScannerBlueLight,
  },
  words: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 8,
    paddingTop: 40,
    paddingBottom: 14,
  },
});
