import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';

type Props = {
  title: string;
  /** A file of the scanner's pictures. */
  picture: string;
  isDanger?: boolean;
  children: ReactNode;
};

export const SettingsSection = ({ title, picture, isDanger = false, children }: Props) => (
  <View role="region" aria-label={title} style={styles.section}>
    <View style={styles.head}>
      <Picture
        source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${picture}`}
        fallback={null}
        contentFit="contain"
        style={styles.picture}
      />
      <Text
        text={title}
        size="lg"
        weight="semibold"
        role="heading"
        style={[styles.title, isDanger && styles.warning]}
      />
    </View>
    <View style={[styles.card, isDanger && styles.danger]}>{children}</View>
  </View>
);

const {
  faceSkinScannerCardBorder,
  faceSkinScannerDangerCardBg,
  faceSkinScannerDangerCardBorder,
  faceSkinScannerDeleteRed,
} = LightTheme.colors;

const PICTURE = moderateScale(24);

const styles = StyleSheet.create({
  section: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: PICTURE, height: PICTURE },
  title: { flexShrink: 1 },
  warning: { color: faceSkinScannerDeleteRed },
  card: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 16, borderColor: faceSkinScannerCardBorder },
  danger: { borderColor: faceSkinScannerDangerCardBorder, backgroundColor: faceSkinScannerDangerCardBg },
});
