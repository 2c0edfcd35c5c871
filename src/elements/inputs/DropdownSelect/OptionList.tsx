import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '../../Icon';
import { PlainList } from '../../lists/PlainList';
import { Text, type TextProps } from '../../Text';
import { CheckBox } from './CheckBox';
import { isDisabled, type Keys, type Option, readLabel, readValue, type Section, type Value } from './options';
import { palette } from './palette';

export type ListLook = {
  itemSeparatorStyle?: StyleProp<ViewStyle>;
  listEmptyComponentStyle?: TextProps['style'];
  sectionHeaderStyle?: TextProps['style'];
};

type Props = {
  sections: readonly Section[];
  keys: Keys;
  selected: readonly Value[];
  isRadio: boolean;
  hasSearch: boolean;
  /** The value to scroll to. */
  target?: Value;
  header: ReactElement;
  footer?: ReactElement;
  empty?: ReactElement;
  emptyMessage?: string;
  look?: ListLook;
  onPress: (value: Value) => void;
};

type Row = { title: string; option?: Option };

const RETRY = 500;

/** Every option, below the title of its section when there are several. */
export const OptionList = ({
  sections,
  keys,
  selected,
  isRadio,
  hasSearch,
  target,
  header,
  footer,
  empty,
  emptyMessage,
  look,
  onPress,
}: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  const list = useRef<PlainList<Row>>(null);
  const [collapsed, setCollapsed] = useState<readonly string[]>([]);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);

  const rows = sections.flatMap(({ title, data }): Row[] => [
    ...(title ? [{ title }] : []),
    ...(collapsed.includes(title) ? [] : data.map((option) => ({ title, option }))),
  ]);

  // What is found shows, also in a section that was closed.
  useEffect(() => setCollapsed([]), [sections]);

  const scrollTo = (index: number) => list.current?.scrollToIndex({ index, animated: true, viewPosition: 0.5 });

  useEffect(() => {
    const index = rows.findIndex(({ option }) => option && readValue(option, keys) === target);
    if (target !== undefined && index >= 0) scrollTo(index);
    return () => clearTimeout(retry.current);
  }, [target]);

  const toggle = (title: string) =>
    setCollapsed(collapsed.includes(title) ? collapsed.filter((other) => other !== title) : [...collapsed, title]);

  return (
    <PlainList
      ref={list}
      data={rows}
      keyExtractor={({ title, option }) => (option ? `${title}/${readValue(option, keys)}` : title)}
      initialNumToRender={5}
      extraData={selected}
      contentContainerStyle={{ paddingTop: hasSearch ? 0 : 20, paddingBottom: bottom + 16 }}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={
        empty ?? (
          <View style={styles.empty}>
            <Text
              text={emptyMessage ?? i18n.t('texts.no_options')}
              textAlign="center"
              style={look?.listEmptyComponentStyle}
            />
          </View>
        )
      }
      ItemSeparatorComponent={() => <View style={[styles.separator, look?.itemSeparatorStyle]} />}
      onScrollToIndexFailed={({ index }) => {
        clearTimeout(retry.current);
        retry.current = setTimeout(() => index < rows.length && scrollTo(index), RETRY);
      }}
      renderItem={({ item: { title, option } }) => {
        if (!option) {
          const isClosed = collapsed.includes(title);
          return (
            <TouchableOpacity
              role="button"
              aria-expanded={!isClosed}
              style={styles.section}
              onPress={() => toggle(title)}
            >
              <Text text={title} weight="medium" style={look?.sectionHeaderStyle} />
              <View style={isClosed && styles.closed}>
                <Icon name="arrowStrokeBottom" size={12} />
              </View>
            </TouchableOpacity>
          );
        }
        const value = readValue(option, keys);
        return (
          <CheckBox
            label={readLabel(option, keys)}
            value={selected.includes(value)}
            disabled={isDisabled(option)}
            isRadio={isRadio}
            onChange={() => onPress(value)}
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
