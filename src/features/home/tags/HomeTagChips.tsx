import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { DEVICE_WIDTH } from '@/base/config';
import { ScrollView } from '@/elements/ScrollView';
import { CHIP_STEP, HomeTagChip } from './HomeTagChip';
import type { HomeTab } from './tabs';

type Props = {
  tabs: HomeTab[];
  activeIndex: number | undefined;
  activeColor: string;
  onPress: (index: number) => void;
};

const END = 14;

export const HomeTagChips = ({ tabs, activeIndex, activeColor, onPress }: Props) => {
  const row = useRef<ScrollView>(null);
  const press = (index: number) => {
    const middle = END + (index + 0.5) * CHIP_STEP;
    row.current?.scrollTo({ x: Math.max(0, middle - DEVICE_WIDTH / 2), animated: true });
    onPress(index);
  };
  return (
    <ScrollView ref={row} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {tabs.map((tab, index) => (
        <HomeTagChip
          key={`${tab.id}_${index}`}
          tab={tab}
          activeColor={index === activeIndex ? activeColor : undefined}
          onPress={() => press(index)}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ row: { paddingHorizontal: END } });
