import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Bullet } from '@/elements/Bullet';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

export const DetailSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View role="region" aria-label={title} style={styles.section}>
    <Heading text={title} size="lg" />
    <View style={styles.card}>{children}</View>
  </View>
);

type BulletsProps = { title?: string; lines?: readonly string[] };

/** Renders nothing if the list is empty. */
export const Bullets = ({ title, lines = [] }: BulletsProps) =>
  lines.length > 0 && (
    <View style={styles.block}>
      {title && <Text text={title} size="sm" weight="semibold" style={styles.label} />}
      {lines.map((line, index) => (
        <Bullet key={index} text={line} dot={{ style: styles.label }} />
      ))}
    </View>
  );

/** Renders nothing without a text. */
export const Paragraph = ({ title, text }: { title: string; text?: string }) =>
  text ? (
    <View style={styles.block}>
      <Text text={title} size="sm" weight="semibold" style={styles.label} />
      <Text text={text} />
    </View>
  ) : null;

/** A section with a text. Renders nothing without one. */
export const DetailText = ({ title, text }: { title: string; text?: string }) =>
  text ? (
    <DetailSection title={title}>
      <Text text={text} />
    </DetailSection>
  ) : null;

/** A section with a list. Renders nothing if it is empty. */
export const DetailList = ({ title, lines = [] }: { title: string; lines?: readonly string[] }) =>
  lines.length > 0 && (
    <DetailSection title={title}>
      <Bullets lines={lines} />
    </DetailSection>
  );

/** The date of a result, shown at the end of its window. */
export const DateLine = ({ text }: { text: string }) => (
  <Text text={text} size="sm" variant="secondary" textAlign="center" />
);

const styles = StyleSheet.create({
  section: { gap: 10 },
  card: {
    gap: 14,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.faceSkinScannerCardBorder,
    backgroundColor: colors.fillLight,
  },
  block: { gap: 6 },
  label: { color: colors.faceSkinScannerBlue },
});
