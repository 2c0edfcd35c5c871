import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { SectionTab } from './useTabScrolling';

type Props = {
  tabs: SectionTab[];
  activeTab: string;
  onTabPress: (key: string) => void;
  /** Called with the tab's width, including the gap after it. */
  onTabLayout: (key: string, width: number) => void;
  scrollViewRef: RefObject<ScrollView | null>;
};

export const SectionTabBar = ({ tabs, activeTab, onTabPress, onTabLayout, scrollViewRef }: Props) => (
  <View style={styles.bar}>
    <ScrollView
      ref={scrollViewRef}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {tabs.map(({ key, label }) => {
        const isActive = key === activeTab;
        return (
          <View
            key={key}
            style={styles.place}
            onLayout={({ nativeEvent }) => onTabLayout(key, nativeEvent.layout.width)}
          >
            <Pressable
              role="tab"
              aria-selected={isActive}
              style={[styles.tab, isActive && styles.active]}
              onPress={() => onTabPress(key)}
            >
              <Text
                text={label}
                size="sm"
                weight={isActive ? 'semibold' : 'medium'}
                variant={isActive ? 'brand' : 'secondary'}
              />
            </Pressable>
          </View>
        );
      })}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: moderateScale(80),
    backgroundColor: colors.fillLight,
    borderBottomWidth: 1,
    borderBottomColor: colors.fillLightGray,
  },
  row: { alignItems: 'center', paddingLeft: 16, paddingRight: 8 },
  place: { paddingRight: 8 },
  tab: {
    height: moderateScale(44),
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.borderSpiritualWellness,
    backgroundColor: colors.borderSpiritualWellness,
  },
  active: { borderColor: colors.borderBrand, backgroundColor: '#E8F4FF' },
});
