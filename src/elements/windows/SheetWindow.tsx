import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { DEVICE_HEIGHT } from '@/base/config';
import { roundTop } from '../shapes';
import { colors } from '../theme';
import type { CloseHandler } from '../visit/createVisit';
import { SheetBackdrop, type SheetBackdropProps } from './SheetBackdrop';
import { SheetHandle } from './SheetHandle';
import { Window } from './Window';

export type SheetProps = {
  visible: boolean;
  onClose: CloseHandler;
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
  backdropProps?: Partial<SheetBackdropProps>;
  backgroundStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const IN = { duration: 280, easing: Easing.out(Easing.cubic) };
const OUT = { duration: 220, easing: Easing.in(Easing.cubic) };

export const SheetWindow = ({
  visible,
  onClose,
  children,
  onDismiss,
  snapPoints,
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  handleComponent: Handle = SheetHandle,
  backdropProps,
  backgroundStyle,
  contentContainerStyle,
}: SheetProps) => {
  const [isShown, setShown] = useState(visible);
  const openness = useSharedValue(0);
  const dragged = useSharedValue(0);
  const height = useSharedValue(DEVICE_HEIGHT);

  const finish = () => {
    setShown(false);
    onDismiss?.();
  };

  useEffect(() => {
    if (visible) openness.set(withTiming(1, IN));
    else
      openness.set(
        withTiming(0, OUT, (isFinished) => {
          if (isFinished) scheduleOnRN(finish);
        }),
      );
  }, [visible]);

  const drag = Gesture.Pan()
    .enabled(enablePanDownToClose)
    .activeOffsetY([-1000, 8])
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => {
      dragged.set(Math.max(0, translationY));
    })
    .onEnd(({ translationY, velocityY }) => {
      if (translationY > height.get() / 3 || velocityY > 800) scheduleOnRN(onClose);
      else dragged.set(withTiming(0, IN));
    });

  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - openness.get()) * height.get() + dragged.get() }],
  }));

  const handle = Handle && (
    <View style={styles.handle}>
      <Handle onPress={onClose} />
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
    <Window
      visible={isShown}
      onClose={onClose}
      animation="none"
      openingMs={IN.duration}
      backdrop={<SheetBackdrop openness={openness} opacity={0.6} onPress={onClose} {...backdropProps} />}
      style={styles.area}
    >
      {enableContentPanningGesture ? <GestureDetector gesture={drag}>{sheet}</GestureDetector> : sheet}
    </Window>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'flex-end' },
  sheet: { maxHeight: '100%', overflow: 'hidden', ...roundTop(16), backgroundColor: colors.fillLight },
  handle: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  filled: { flex: 1 },
});
