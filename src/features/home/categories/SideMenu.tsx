import { useId, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { roundTop } from '@/elements/shapes';
import { softShadow } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

const ITEM_HEIGHT = 83;

/** The background of the selected entry, with a tip that points at its content. */
const Pointer = () => {
  const gradient = useId();
  return (
    <View style={styles.pointer}>
      <Svg width="100%" height="100%" viewBox="0 0 96 72" aria-hidden>
        <Defs>
          <LinearGradient id={gradient} x1="0.94" y1="0" x2="0" y2="0">
            <Stop offset="0" stopColor={colors.gradientBrandStart} />
            <Stop offset="1" stopColor={colors.gradientBrandEnd} />
          </LinearGradient>
        </Defs>
        <Path
          d="M12 0h68.26C89.48 5.44 96 20 96 36s-6.52 30.56-15.74 36H12A12 12 0 0 1 0 60V12A12 12 0 0 1 12 0z"
          fill={`url(#${gradient})`}
        />
      </Svg>
    </View>
  );
};

type Entry = { id: string; name: string };

type Props = { entries: Entry[]; selectedId: string; onSelect: (id: string) => void };

/** The menu of categories. The selected entry scrolls near the middle. */
export const SideMenu = ({ entries, selectedId, onSelect }: Props) => {
  const list = useRef<ScrollView>(null);
  const itemsAbove = useRef(0);

  const select = (id: string, index: number) => {
    onSelect(id);
    list.current?.scrollTo({ y: Math.max(0, index - itemsAbove.current) * ITEM_HEIGHT, animated: true });
  };

  return (
    <View style={styles.menu}>
      <View style={styles.panel} />
      <ScrollView
        ref={list}
        role="tablist"
        showsVerticalScrollIndicator={false}
        onLayout={({ nativeEvent }) => {
          itemsAbove.current = Math.round(nativeEvent.layout.height / 2 / ITEM_HEIGHT - 1);
        }}
      >
        {entries.map(({ id, name }, index) => {
          const isSelected = id === selectedId;
          return (
            <Pressable
              key={id}
              role="tab"
              aria-selected={isSelected}
              aria-label={name}
              disabled={isSelected}
              style={styles.item}
              onPress={() => select(id, index)}
            >
              {isSelected && <Pointer />}
              <Text
                text={name}
                size="sm"
                weight="medium"
                variant={isSelected ? 'light' : 'primary'}
                textAlign="center"
                numberOfLines={3}
                lineHeight={moderateScale(20)}
              />
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
};

/** How far the pointer's tip reaches beyond the panel. */
const TIP = 15;

const styles = StyleSheet.create({
  menu: { width: 120, flexGrow: 0, flexShrink: 0, zIndex: 1 },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: TIP,
    ...roundTop(12),
    backgroundColor: colors.fillLight,
    ...softShadow(4, 1),
  },
  item: { height: ITEM_HEIGHT, justifyContent: 'center', paddingLeft: 6, paddingRight: TIP + 6 },
  pointer: { position: 'absolute', top: 0, bottom: 0, left: -6, right: 0 },
});
