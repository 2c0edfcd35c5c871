import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import type { MediaGalleryTab } from '@/device/gallery/media';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

type Props = {
  tabs: MediaGalleryTab[];
  currentTab: number;
  /** The current page of the current tab, counted from 0. */
  page: number;
  onPress: (tab: number) => void;
};

const TAB_WIDTH = DEVICE_WIDTH / 3;
const MARK_WIDTH = 28;

/** "Package · 3/4", "Brand · 3", "Video · 2" */
export const ProductGalleryModalTabs = ({ tabs, currentTab, page, onPress }: Props) => {
  const { i18n } = useI18n();
  const mark = useAnimatedStyle(() => ({
    transform: [{ translateX: withTiming(TAB_WIDTH * currentTab, { duration: 500 }) }],
  }));

  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ type, data }, tab) => {
        const isCurrent = tab === currentTab;
        return (
          <Pressable
            key={type}
            role="tab"
            aria-selected={isCurrent}
            disabled={isCurrent}
            onPress={() => onPress(tab)}
            style={styles.tab}
          >
            <Text variant="light" weight={isCurrent ? 'semibold' : 'light'} numberOfLines={1}>
              {i18n.t(`texts.${type}`)} ·{' '}
              {isCurrent ? <Text text={`${page + 1}/${data.length}`} variant="light" weight="bold" /> : data.length}
            </Text>
          </Pressable>
        );
      })}
      <Animated.View style={[styles.mark, mark]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.glassDark },
  tab: { width: TAB_WIDTH, alignItems: 'center', paddingVertical: 12 },
  mark: {
    position: 'absolute',
    bottom: 0,
    left: (TAB_WIDTH - MARK_WIDTH) / 2,
    width: MARK_WIDTH,
    height: 4,
    ...roundTop(2),
    backgroundColor: colors.fillLight,
  },
});
