import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { SectionDrawing, type SectionDrawingName } from './SectionDrawing';

type Props = {
  title: string;
  /** One of the drawings, or another picture of this size. */
  picture: SectionDrawingName | ReactNode;
  description?: string;
  children: ReactNode;
};

export const SECTION_PICTURE = moderateScale(28);

const isDrawing = (picture: Props['picture']): picture is SectionDrawingName => typeof picture === 'string';

export const SettingsSection = ({ title, picture, description, children }: Props) => (
  <View role="region" aria-label={title} style={styles.section}>
    <View style={styles.header}>
      {isDrawing(picture) ? <SectionDrawing name={picture} size={SECTION_PICTURE} /> : picture}
      <Text text={title} size="lg" weight="bold" role="heading" style={styles.title} />
    </View>
    <View style={styles.card}>
      {description && <Text text={description} variant="secondary" />}
      {children}
    </View>
  </View>
);

const { periodTrackerBorderLight, periodTrackerCardBackground } = LightTheme.colors;

const styles = StyleSheet.create({
  section: { gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: periodTrackerBorderLight,
    backgroundColor: periodTrackerCardBackground,
  },
});
