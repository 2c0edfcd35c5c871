import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  title: string;
  /** As large as `SECTION_PICTURE_SIZE`. */
  picture: ReactNode;
  description?: string;
  isDanger?: boolean;
  children: ReactNode;
};

export const SECTION_PICTURE_SIZE = moderateScale(28);

export const SettingsSection = ({ title, picture, description, isDanger, children }: Props) => (
  <View role="region" aria-label={title} style={styles.section}>
    <View style={styles.header}>
      {picture}
      <Heading text={title} size="lg" weight="bold" style={[styles.title, isDanger && styles.warning]} />
    </View>
    <View style={[styles.card, isDanger && styles.danger]}>
      {description && <Text text={description} variant="secondary" style={isDanger && styles.dangerText} />}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  warning: { color: colors.faceSkinScannerDeleteRed },
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  danger: { borderColor: colors.faceSkinScannerDangerCardBorder, backgroundColor: colors.faceSkinScannerDangerCardBg },
  dangerText: { color: colors.faceSkinScannerDangerText },
});
