import { TouchableHighlight, View } from 'react-native';
import { Icon } from '../Icon';
import { roundBottom } from '../shapes';
import { colors } from '../theme';
import { CheckRow } from './CheckRow';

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
    style={last && roundBottom(16)}
    onPress={() => onPress?.(checked, item)}
  >
    <CheckRow
      label={
        text || (
          <View style={{ flexDirection: 'row', gap: 5 }}>
            {Array.from({ length: rate ?? 0 }, (_, index) => (
              <Icon key={index} name="rate" size={18} variant={checked ? 'brand' : 'inactive'} />
            ))}
          </View>
        )
      }
      lines={textNumberOfLines}
      isChecked={checked}
      icon={sort && (sort === 'desc' ? 'arrowTop' : 'arrowBottom')}
    />
  </TouchableHighlight>
);
