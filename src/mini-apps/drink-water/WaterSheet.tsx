import { type ReactNode, useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { SheetTitle } from '@/mini-app-shared/SheetTitle';
import { ToolSheet, type ToolSheetProps } from '@/mini-app-shared/ToolSheet';
import { pausePresses } from '@/platform/gestures/pressPause';

type Props = Omit<ToolSheetProps, 'header'> & {
  title: string;
  subtitle: string;
};

export const WaterSheet = ({ title, subtitle, ...sheet }: Props) => (
  <ToolSheet
    header={
      <View style={styles.titles}>
        <SheetTitle text={title} />
        <Text text={subtitle} size="sm" variant="secondary" textAlign="center" />
      </View>
    }
    scrollStyle={styles.page}
    contentStyle={styles.content}
    {...sheet}
  />
);

type DialogProps = { name: string; width: '85%' | '90%'; onPressOutside?: () => void; children: ReactNode };

/** A dialog inside a sheet. It isn't a window of its own: the phone's Back button closes the sheet with it. */
export const SheetDialog = ({ name, width, onPressOutside, children }: DialogProps) => {
  const { i18n } = useI18n();
  // Its buttons appear where others were, and further taps were meant for those.
  useLayoutEffect(() => {
    pausePresses();
    return () => pausePresses();
  }, []);
  return (
    <View style={styles.over}>
      {onPressOutside ? (
        <Pressable
          role="button"
          aria-label={i18n.t('buttons.close_modal')}
          style={[StyleSheet.absoluteFill, styles.shade]}
          onPress={onPressOutside}
        />
      ) : (
        <View style={[StyleSheet.absoluteFill, styles.shade]} />
      )}
      <View role="dialog" aria-label={name} style={[styles.card, { width }]}>
        {children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  titles: { gap: 2 },
  page: { borderTopWidth: 1, borderTopColor: colors.borderDefault, backgroundColor: colors.fillPrimary },
  content: { gap: 24, paddingTop: 16 },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  card: { flexShrink: 1, borderRadius: 20, backgroundColor: colors.fillLight, overflow: 'hidden' },
});
