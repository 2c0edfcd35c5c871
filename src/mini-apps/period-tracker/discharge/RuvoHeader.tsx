import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';

/** A window's title with an icon, and a badge with the name of the AI assistant. */
export const RuvoHeader = ({ title, children }: { title: string; children: ReactNode }) => {
  const { t } = useI18n('period_tracker');
  return (
    <View style={styles.header}>
      <SheetTitle text={title}>{children}</SheetTitle>
      <LinearGradient colors={[colors.gradientPurpleStart, colors.gradientPurpleEnd]} angle={90} style={styles.badge}>
        <Text text={t('common.ruvo_ai')} size="xs" weight="semibold" variant="light" />
      </LinearGradient>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 6 },
  badge: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12 },
});
