import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import type { SearchStackParams } from '@/base/routes/params';
import { useI18n } from '@/base/texts/useI18n';
import { BrandGradient } from '@/elements/BrandGradient';
import { HitSlop } from '@/elements/HitSlop';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { USE_NATIVE_DRIVER } from '@/platform/motion/nativeDriver';

export const SEARCH_RESULT_TABS_HEIGHT = moderateScale(54);

/** The mark below the chosen tab, which grows when it appears. */
const Mark = () => {
  const [scale] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(scale, { toValue: 1, duration: 175, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [scale]);
  return (
    <Animated.View style={[styles.mark, { transform: [{ scale }] }]}>
      <BrandGradient angle={90} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
};

type TabProps = { text: string; isActive: boolean; onPress: () => void };

const Tab = ({ text, isActive, onPress }: TabProps) => (
  <Pressable role="tab" aria-selected={isActive} disabled={isActive} style={styles.tab} onPress={onPress}>
    <HitSlop />
    <Text text={text} size="xl" weight="bold" variant={isActive ? 'brand' : 'primary'} />
    {isActive && <Mark />}
  </Pressable>
);

/** Switches between packages and branches. The choice is a parameter of the route. */
export const SearchResultTabs = ({ tab }: { tab: string }) => {
  const { i18n } = useI18n();
  const navigation = useNavigation<NavigationProp<SearchStackParams, 'result'>>();
  const choose = (next: string) => navigation.setParams({ tab: next });
  return (
    <View role="tablist" aria-label={i18n.t('texts.search_results')} style={styles.row}>
      <Tab text={i18n.t('buttons.product')} isActive={tab === 'product'} onPress={() => choose('product')} />
      <Tab text={i18n.t('buttons.branches')} isActive={tab === 'branch'} onPress={() => choose('branch')} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: moderateScale(30),
    height: SEARCH_RESULT_TABS_HEIGHT,
    zIndex: 2,
  },
  tab: { alignItems: 'center', justifyContent: 'center' },
  mark: { position: 'absolute', bottom: 0, width: 18, height: 5, ...roundTop(2), overflow: 'hidden' },
});
