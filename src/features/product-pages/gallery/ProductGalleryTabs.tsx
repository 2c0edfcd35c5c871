import { useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useI18n } from '@/base/texts/useI18n';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { HitSlop } from '@/elements/HitSlop';
import { heavyShadow } from '@/elements/heavyShadow';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';

type Props = {
  tabs: MediaGalleryTab[];
  currentTab: number;
  onPress: (tab: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const ICONS: Record<MediaGalleryTab['type'], IconName> = {
  package: 'product',
  brand: 'branch',
  branch: 'branch',
  review: 'videoCircle',
};

const CELL_WIDTH = moderateScale(32);
const CELL_HEIGHT = moderateScale(24);

/** An icon for each tab, with a light behind the current one. */
export const ProductGalleryTabs = ({ tabs, currentTab, onPress, containerStyle }: Props) => {
  const { i18n } = useI18n();
  const left = useSharedValue(CELL_WIDTH * currentTab);
  const light = useAnimatedStyle(() => ({ transform: [{ translateX: left.get() }] }));

  useEffect(() => left.set(CELL_WIDTH * currentTab), [currentTab, left]);

  const press = (tab: number) => {
    left.set(withTiming(CELL_WIDTH * tab, { duration: 550 }));
    onPress(tab);
  };

  return (
    <View role="tablist" style={[styles.bar, containerStyle]}>
      <Animated.View style={[styles.light, light]} />
      {tabs.map(({ type }, tab) => {
        const isCurrent = tab === currentTab;
        return (
          <Pressable
            key={type}
            role="tab"
            aria-label={i18n.t(`texts.${type}`)}
            aria-selected={isCurrent}
            disabled={isCurrent}
            onPress={() => press(tab)}
            style={styles.cell}
          >
            <HitSlop />
            <Icon
              name={ICONS[type]}
              size={15}
              variant={isCurrent ? 'primary' : 'light'}
              style={isCurrent && styles.faded}
            />
          </Pressable>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    height: 27,
    paddingHorizontal: 2,
    borderRadius: 40,
    backgroundColor: colors.glassDark,
    ...heavyShadow({ blur: 8, y: 1 }),
  },
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.8 },
  light: {
    position: 'absolute',
    left: 2,
    width: CELL_WIDTH,
    height: CELL_HEIGHT,
    borderRadius: 50,
    backgroundColor: colors.fillLight,
  },
});
