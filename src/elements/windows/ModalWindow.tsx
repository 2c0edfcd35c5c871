import { type ReactNode, useLayoutEffect } from 'react';
import { type ModalProps, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { pausePresses } from '@/platform/gestures/pressPause';
import { roundTop } from '../shapes';
import { colors } from '../theme';
import type { CloseHandler } from '../visit/createVisit';
import { PrimaryHeader, type PrimaryHeaderProps } from './PrimaryHeader';
import { useModalFade } from './useModalFade';
import { useModalIntro } from './useModalIntro';
import { Window } from './Window';

export type ModalWindowProps = PrimaryHeaderProps & {
  visible: boolean;
  /** Called when the user wants to close the window, with the event that caused it. */
  onClose?: CloseHandler;
  children?: ReactNode;
  /** The user can't close the window. */
  disabled?: boolean;
  /** The content reaches below the phone's navigation bar, and adds the padding for it itself. */
  fillsBottom?: boolean;
  pressableContainerStyles?: StyleProp<ViewStyle>;
  modalControls?: { modalProps?: Partial<ModalProps>; modalOptionsContainerStyle?: StyleProp<ViewStyle> };
  /** Opens in stages: the title first, large in the middle. */
  hasIntro?: boolean;
};

export const ModalWindow = ({
  visible,
  onClose,
  children,
  closable = true,
  disabled = false,
  fillsBottom = false,
  pressableContainerStyles,
  modalControls,
  hasIntro = false,
  ...header
}: ModalWindowProps) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const { isShown, darkness, fadeOut } = useModalFade(visible);
  const intro = useModalIntro(hasIntro, visible);
  const isPlaying = hasIntro && !intro.isDone;

  // Another title is another step, with other buttons in the same places.
  useLayoutEffect(() => {
    if (visible) pausePresses();
  }, [visible, header.title, isPlaying]);

  const requestClose = (event?: unknown) => {
    if (disabled || onClose?.(event) === false) return;
    fadeOut();
  };

  const shade = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(darkness.get(), [0, 1], ['rgba(0,0,0,0)', colors.glassDark]),
  }));
  const hasHeader = closable || header.title || header.description;

  const backdrop = (
    <Animated.View style={[StyleSheet.absoluteFill, shade]}>
      <Pressable
        role="button"
        aria-label={i18n.t('buttons.close_modal')}
        style={styles.backdrop}
        onPress={requestClose}
      />
    </Animated.View>
  );

  return (
    <Window
      visible={isShown}
      onClose={requestClose}
      animation={modalControls?.modalProps?.animationType}
      backdrop={backdrop}
      style={[styles.area, pressableContainerStyles]}
      modalProps={modalControls?.modalProps}
    >
      <View
        style={[styles.sheet, modalControls?.modalOptionsContainerStyle]}
        onLayout={hasIntro ? intro.measureSheet : undefined}
      >
        {hasHeader && (
          <PrimaryHeader {...header} closable={closable} intro={hasIntro ? intro : undefined} onClose={requestClose} />
        )}
        <Animated.View
          // No presses while the sheet slides away, or before the content is visible.
          pointerEvents={visible && !isPlaying ? 'auto' : 'none'}
          style={[styles.content, !fillsBottom && { paddingBottom: bottom }, intro.styles.content]}
        >
          {children}
        </Animated.View>
      </View>
    </Window>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
  area: { flex: 1, justifyContent: 'flex-end' },
  sheet: { width: '100%', maxHeight: '90%', ...roundTop(16), backgroundColor: colors.fillLight },
  content: { flexGrow: 1, flexShrink: 1 },
});
