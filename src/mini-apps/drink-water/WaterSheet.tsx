import { type ReactNode, useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { CloseButton } from '@/elements/modal/CloseButton';
import { SlidingWindow } from '@/elements/modal/SlidingWindow';
import { SheetHandle } from '@/elements/SheetHandle';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { pausePresses } from '@/platform/gestures/pressPause';

type Props = {
  visible: boolean;
  title: string;
  subtitle: string;
  /** Also for the phone's own way back, whatever lies over the sheet. */
  onClose: () => void;
  /** Lies over all of the sheet, its header too: a `SheetDialog`. */
  dialog?: ReactNode;
  children: ReactNode;
};

/** Slides up as high as the page. */
export const WaterSheet = ({ visible, title, subtitle, onClose, dialog, children }: Props) => {
  const { top } = useSafeAreaInsets();
  return (
    <SlidingWindow visible={visible} onClose={onClose} style={styles.window}>
      <View aria-hidden={Boolean(dialog)} style={[styles.window, { paddingTop: top }]}>
        <View style={styles.header}>
          <SheetHandle />
          <View style={styles.titles}>
            <Text text={title} size="xl" weight="bold" textAlign="center" role="heading" />
            <Text text={subtitle} size="sm" variant="secondary" textAlign="center" />
          </View>
          <CloseButton style={styles.close} onPress={onClose} />
        </View>
        {children}
      </View>
      {dialog}
    </SlidingWindow>
  );
};

type DialogProps = { name: string; width: '85%' | '90%'; onPressOutside?: () => void; children: ReactNode };

/** A card over a sheet that it belongs to: the way back closes both. */
export const SheetDialog = ({ name, width, onPressOutside, children }: DialogProps) => {
  const { i18n } = useI18n();
  // Its buttons stand where others did.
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

const { fillLight, fillPrimary, borderDefault } = LightTheme.colors;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: fillPrimary },
  header: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: borderDefault,
    backgroundColor: fillLight,
  },
  titles: { gap: 2, paddingHorizontal: 52 },
  close: { position: 'absolute', top: 20, right: 16 },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  card: { flexShrink: 1, borderRadius: 20, backgroundColor: fillLight, overflow: 'hidden' },
});
