import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { CartPicture } from '../pictures/CartPicture';
import { Text } from '../Text';
import { colors } from '../theme';
import { useAnnouncement } from '../useAnnouncement';
import { useToast } from './useToast';

/** Says that a package is in the cart, then flies to the cart at the top right. */
export const ToastAddToCart = () => {
  const { i18n } = useI18n();
  const { top } = useSafeAreaInsets();
  const { hideAll } = useToast();
  useAnnouncement(i18n.t('texts.added_to_cart'));
  const [isCardShown, setCardShown] = useState(true);
  const opacity = useSharedValue(0);
  const elevation = useSharedValue(0);
  const scale = useSharedValue(1);
  const translateX = useSharedValue(0);
  const translateY = useSharedValue(0);

  useEffect(() => {
    opacity.set(1);
    elevation.set(withDelay(200, withTiming(2, { duration: 100 })));
    scale.set(
      withDelay(
        1000,
        withTiming(0.6, { duration: 300 }, (isFinished) => {
          if (isFinished) scale.set(withDelay(300, withTiming(0.2, { duration: 300 })));
        }),
      ),
    );
    translateX.set(withDelay(1600, withTiming(DEVICE_WIDTH / 2 - 75, { duration: 500 })));
    translateY.set(withDelay(1600, withTiming(top + 8 - DEVICE_HEIGHT / 2, { duration: 500 })));

    const card = setTimeout(() => setCardShown(false), 1000);
    const end = setTimeout(() => {
      opacity.set(
        withTiming(0, { duration: 300 }, (isFinished) => {
          if (isFinished) scheduleOnRN(hideAll);
        }),
      );
    }, 1900);
    return () => {
      clearTimeout(card);
      clearTimeout(end);
    };
  }, []);

  const flight = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: translateX.get() }, { translateY: translateY.get() }, { scale: scale.get() }],
  }));
  const lift = useAnimatedStyle(() => ({ elevation: elevation.get() }));

  return (
    <Animated.View style={[styles.toast, flight]}>
      <View style={styles.picture}>
        <CartPicture />
      </View>
      {/* Made invisible instead of removed, or the cart would jump. */}
      <Animated.View style={[styles.card, lift, !isCardShown && styles.unseen]}>
        <Text text={i18n.t('texts.added_to_cart')} size="xl" weight="bold" textAlign="center" />
      </Animated.View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  toast: { position: 'absolute', alignItems: 'center' },
  picture: { position: 'absolute', top: -60, zIndex: 1, elevation: 3 },
  card: {
    backgroundColor: colors.fillLight,
    borderRadius: 12,
    paddingHorizontal: 32,
    paddingTop: 29,
    paddingBottom: 24,
    shadowColor: colors.shadowHeavy,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
  },
  unseen: { opacity: 0 },
});
