import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '../../dimWhenPressed';
import { Icon } from '../../Icon';
import { PlainList } from '../../lists/PlainList';
import { Text, type TextProps } from '../../Text';
import { CheckBox } from './CheckBox';
import { type Group, toggleValue, type Value } from './options';
import { palette } from './palette';

export type OptionListProps = {
  isRadio?: boolean;
  isSearchable?: boolean;
  listFooterComponent?: ReactElement;
  listEmptyComponent?: ReactElement;
  listComponentStyles?: {
    itemSeparatorStyle?: StyleProp<ViewStyle>;
    listEmptyComponentStyle?: TextProps['style'];
    sectionHeaderStyle?: TextProps['style'];
  };
  listControls?: {
    hideSelectAll?: boolean;
    selectAllText?: string;
    unselectAllText?: string;
    emptyListMessage?: string;
  };
};

type Props = OptionListProps & {
  groups: Group[];
  searched: string;
  selected: readonly Value[];
  /** The value to scroll to. */
  target?: Value;
  header: ReactElement;
  onPress: (value: Value) => void;
};

type Row = { title: string; item?: Group['items'][number] };

const SCROLL_RETRY_MS = 500;

/** Every option, below the title of its section when there are several. */
export const OptionList = ({
  groups,
  searched,
  selected,
  target,
  header,
  isRadio,
  isSearchable,
  listFooterComponent,
  listEmptyComponent,
  listComponentStyles: look,
  listControls,
  onPress,
}: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<PlainList<Row>>(null);
  const [collapsed, setCollapsed] = useState<readonly string[]>([]);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const rows = groups.flatMap(({ title, items }): Row[] => [
    ...(title ? [{ title }] : []),
    ...(collapsed.includes(title) ? [] : items.map((item) => ({ title, item }))),
  ]);

  // A search opens all sections, as its results may be in a collapsed one.
  useEffect(() => setCollapsed([]), [searched]);

  const scrollTo = (index: number) => list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });

  useEffect(() => {
    const index = rows.findIndex(({ item }) => item?.value === target);
    if (target !== undefined && index >= 0) scrollTo(index);
    return () => clearTimeout(retry.current);
  }, [target]);

  const toggle = (title: string) => setCollapsed(toggleValue(collapsed, title));

  return (
    <PlainList
      ref={list}
      data={rows}
      keyExtractor={({ title, item }) => (item ? `${title}/${item.value}` : title)}
      initialNumToRender={5}
      extraData={selected}
      contentContainerStyle={{ paddingTop: isSearchable ? 0 : 20, paddingBottom: bottom + 16 }}
      ListHeaderComponent={header}
      ListFooterComponent={listFooterComponent}
      ListEmptyComponent={
        listEmptyComponent ?? (
          <View style={styles.empty}>
            <Text
              text={listControls?.emptyListMessage ?? i18n.t('texts.no_options')}
              textAlign="center"
              style={look?.listEmptyComponentStyle}
            />
          </View>
        )
      }
      ItemSeparatorComponent={() => <View style={[styles.separator, look?.itemSeparatorStyle]} />}
      onScrollToIndexFailed={({ index }) => {
        clearTimeout(retry.current);
        retry.current = setTimeout(() => index < rows.length && scrollTo(index), SCROLL_RETRY_MS);
      }}
      renderItem={({ item: { title, item } }) => {
        if (!item) {
          const isClosed = collapsed.includes(title);
          return (
            <Pressable
              role="button"
              aria-expanded={!isClosed}
              style={dimWhenPressed(styles.section)}
              onPress={() => toggle(title)}
            >
              <Text text={title} weight="medium" style={look?.sectionHeaderStyle} />
              <View style={isClosed && styles.closed}>
                <Icon name="arrowStrokeBottom" size={12} />
              </View>
            </Pressable>
          );
        }
        return (
          <CheckBox
            label={item.label}
            value={selected.includes(item.value)}
            disabled={item.isDisabled}
            isRadio={isRadio}
            onChange={() => onPress(item.value)}
          />
        );
      }}
    />
  );
};

const styles = StyleSheet.create({
  empty: { width: '100%', alignItems: 'center', paddingVertical: 20 },
  separator: { height: 1, backgroundColor: palette.gray, opacity: 0.15 },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  closed: { transform: [{ rotate: '-90deg' }] },
});
