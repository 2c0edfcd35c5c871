import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ProductOptionGroupSchema } from '@/api/packages/addonSchemas';
import { AbsoluteLoader } from '@/elements/AbsoluteLoader';
import { NoContentPlaceholder } from '@/elements/placeholders/NoContentPlaceholder';
import { LightTheme } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { VerticalFlatListLoader } from '@/elements/VerticalFlatListLoader';
import { ProductOptionCard } from './ProductOptionCard';
import {
  calculateTotalPrice,
  findMissing,
  type InitialSelections,
  type Selection,
  startSelection,
  toggleOption,
} from './selection';

export type OptionsForm = {
  /** Gives `onSubmit` the selection, or shows what is missing. */
  submit: () => void;
};

type Props = {
  data?: ProductOptionGroupSchema[];
  isLoading?: boolean;
  isRefetching?: boolean;
  isDisabled?: boolean;
  packagePrice?: number;
  onTotalPriceChange?: (total: number) => void;
  onSubmit?: (selection: Selection) => void;
  /** The info icon of an option. */
  onPress?: (option: number) => void;
  initialSelections?: InitialSelections;
  atLeastOneOptionShouldBeSelected?: boolean;
  footerNavInset?: number;
  useListOffset?: boolean;
  ref?: Ref<OptionsForm>;
};

const NO_GROUPS: ProductOptionGroupSchema[] = [];

/** The form in which a package is put together from its add-ons. */
export const ProductsOptionsFlatList = ({
  data = NO_GROUPS,
  isLoading = false,
  isRefetching = false,
  isDisabled = false,
  packagePrice,
  onTotalPriceChange,
  onSubmit,
  onPress,
  initialSelections,
  atLeastOneOptionShouldBeSelected = false,
  footerNavInset,
  useListOffset = true,
  ref,
}: Props) => {
  const bottomPadding = useBottomPadding();
  const list = useRef<ScrollView>(null);
  const tops = useRef<Record<string, number>>({});
  const [changes, setChanges] = useState<Selection>({});
  const [isTried, setTried] = useState(false);

  const groups = data.filter(({ attributes }) => attributes.options);
  const selection = { ...startSelection(groups, initialSelections), ...changes };
  const missing = findMissing(groups, selection, atLeastOneOptionShouldBeSelected);
  // Without the package's own price nobody knows the sum.
  const total = packagePrice === undefined ? 0 : calculateTotalPrice(packagePrice, groups, selection);

  useEffect(() => onTotalPriceChange?.(total), [total]);

  useImperativeHandle(ref, () => ({
    submit: () => {
      const [first] = missing;
      if (first) {
        setTried(true);
        list.current?.scrollTo({ y: Math.max(0, (tops.current[first.id] ?? 0) - 20), animated: true });
      } else if (groups.length > 0) {
        onSubmit?.(selection);
      }
    },
  }));

  if (isLoading) return <VerticalFlatListLoader variant="transparent" />;
  if (groups.length === 0) {
    return <NoContentPlaceholder variant="transparent" useChatWithAdmin style={useListOffset && bottomPadding} />;
  }

  return (
    <View style={styles.form}>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.cards, { paddingBottom: footerNavInset }]}
      >
        {groups.map((group) => (
          <View
            key={group.id}
            onLayout={({ nativeEvent }) => {
              tops.current[group.id] = nativeEvent.layout.y;
            }}
          >
            <ProductOptionCard
              group={group}
              chosen={selection[group.id] ?? []}
              isMissing={isTried && missing.includes(group)}
              onToggle={(option) => setChanges({ ...changes, ...toggleOption(selection, group, option) })}
              onInfo={onPress}
            />
          </View>
        ))}
      </ScrollView>
      {isRefetching && <AbsoluteLoader />}
      {isDisabled && <View style={[StyleSheet.absoluteFill, styles.cover]} />}
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flex: 1 },
  cards: { gap: 12, paddingTop: 16 },
  cover: { backgroundColor: LightTheme.colors.glassLight },
});
