import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { CheckMark } from './CheckMark';
import { Icon } from './Icon';
import { roundBottom } from './shapes';
import { Text } from './Text';
import { colors } from './theme';

type Props<T> = {
  text?: string;
  textNumberOfLines?: number;
  checked?: boolean;
  /** The mark of a sort row is an arrow. */
  sort?: 'asc' | 'desc';
  /** That many stars. */
  rate?: number;
  item?: T;
  /** The bottom row of a sheet. */
  last?: boolean;
  disabled?: boolean;
  onPress?: (checked: boolean, item?: T) => void;
};

/** A row of a filter list. Whether it is checked is up to the one who is told of the press. */
export const ButtonFilterCheckbox = <T,>({
  text = '',
  textNumberOfLines = 1,
  checked = false,
  sort,
  rate,
  item,
  last = false,
  disabled = false,
  onPress,
}: Props<T>) => (
  <TouchableHighlight
    role="checkbox"
    aria-checked={checked}
    aria-label={text || (rate ? `${rate} / 5` : undefined)}
    underlayColor={colors.fillPrimary}
    activeOpacity={0.8}
    disabled={disabled}
    style={last && styles.last}
    onPress={() => onPress?.(checked, item)}
  >
    <View style={styles.row}>
      {text ? (
        <Text
          text={text}
          variant={checked ? 'brand' : 'primary'}
          weight={checked ? 'medium' : 'regular'}
          lineHeight="none"
          numberOfLines={textNumberOfLines}
          style={styles.text}
        />
      ) : null}
      {rate ? (
        <View style={styles.stars}>
          {Array.from({ length: rate }, (_, index) => (
            <Icon key={index} name="rate" size={18} variant={checked ? 'brand' : 'inactive'} />
          ))}
        </View>
      ) : null}
      <CheckMark isChecked={checked} icon={sort && (sort === 'desc' ? 'arrowTop' : 'arrowBottom')} />
    </View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  last: roundBottom(16),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingLeft: 18,
    paddingRight: 19,
    paddingVertical: 19,
  },
  text: { flex: 1 },
  stars: { flexDirection: 'row', gap: 5 },
});
