import { type ComponentType, type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { type DimensionValue, Modal, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DEVICE_HEIGHT } from '@/base/config';
import { pausePresses } from '@/platform/gestures/pressPause';
import { WindowRoot } from '@/platform/gestures/WindowRoot';
import { AboveKeyboard } from '@/platform/keyboard/AboveKeyboard';
import { AndroidModalContainer } from '../AndroidModalContainer';
import { SheetBackdrop, type SheetBackdropProps } from '../SheetBackdrop';
import { SheetHandle } from '../SheetHandle';
import { LightTheme } from '../theme';
import { useIsPageInFront } from '../useIsPageInFront';

export type BottomSheetRef = { present: () => void; dismiss: () => void; close: () => void };

export type BottomSheetProps = {
  children: ReactNode;
  /** Called whenever the sheet has gone, however it was closed. */
  onDismiss?: () => void;
  /** The sheet's height ("100%"); as high as its content when absent. */
  snapPoints?: readonly [DimensionValue];
  enablePanDownToClose?: boolean;
  /** Whether the whole sheet can be dragged, or only its handle. */
  enableContentPanningGesture?: boolean;
  /** Null draws no handle. A press on it may close the sheet. */
  handleComponent?: ComponentType<{ onPress: () => void }> | null;
  backdropComponent?: ComponentType<SheetBackdropProps>;
  backdropProps?: Partial<SheetBackdropProps>;
  backgroundStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<BottomSheetRef>;
};

const IN = { duration: 280, easing: Easing.out(Easing.cubic) };
const OUT = { duration: 220, easing: Easing.in(Easing.cubic) };

/** Comes up as soon as it is drawn. */
export const SheetWindow = ({
  children,
  onDismiss,
  snapPoints,
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  handleComponent: Handle = SheetHandle,
  backdropComponent: Backdrop = SheetBackdrop,
  backdropProps,
  backgroundStyle,
  contentContainerStyle,
  ref,
}: BottomSheetProps) => {
  const isInFront = useIsPageInFront();
  const [isPresented, setPresented] = useState(false);
  const openness = useSharedValue(0);
  const dragged = useSharedValue(0);
  const height = useSharedValue(DEVICE_HEIGHT);

  const finish = () => {
    setPresented(false);
    onDismiss?.();
  };

  const present = () => {
    setPresented(true);
    dragged.set(0);
    openness.set(withTiming(1, IN));
  };

  const dismiss = () => {
    pausePresses();
    openness.set(
      withTiming(0, OUT, (isFinished) => {
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  };

  useImperativeHandle(ref, () => ({ present, dismiss, close: dismiss }));
  useEffect(present, []);

  const drag = Gesture.Pan()
    .enabled(enablePanDownToClose)
    .activeOffsetY([-1000, 8])
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => {
      dragged.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > height.get() / 3 || velocityY > 800) scheduleOnRN(dismiss);
      else dragged.set(withTiming(0, IN));
    });

  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - openness.get()) * height.get() + dragged.get() }],
  }));

  const handle = Handle && (
    <View style={styles.handle}>
      <Handle onPress={dismiss} />
    </View>
  );
  const sheet = (
    <Animated.View
      style={[styles.sheet, { height: snapPoints?.[0] }, backgroundStyle, place]}
      onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
    >
      {enableContentPanningGesture ? handle : handle && <GestureDetector gesture={drag}>{handle}</GestureDetector>}
      <View style={[snapPoints && styles.filled, contentContainerStyle]}>{children}</View>
    </Animated.View>
  );

  return (
    <AndroidModalContainer>
      <Modal
        visible={isPresented && isInFront}
        transparent
        animationType="none"
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={dismiss}
      >
        <WindowRoot standsIn={IN.duration} style={styles.window}>
          <Backdrop openness={openness} opacity={0.6} onPress={dismiss} {...backdropProps} />
          <AboveKeyboard pointerEvents="box-none" style={styles.area}>
            {enableContentPanningGesture ? <GestureDetector gesture={drag}>{sheet}</GestureDetector> : sheet}
          </AboveKeyboard>
        </WindowRoot>
      </Modal>
    </AndroidModalContainer>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1 },
  area: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: LightTheme.colors.fillLight,
  },
  handle: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  filled: { flex: 1 },
});
