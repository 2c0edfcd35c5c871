import { Pressable, View } from 'react-native';
import { Icon } from '../Icon';
import { roundBottom } from '../shapes';
import { colors } from '../theme';
import { CheckRow } from './CheckRow';

type Props<T> = {
  text?: string;
  textNumberOfLines?: number;
  checked?: boolean;
  /** The row sorts a list: its mark is an arrow. */
  sort?: 'asc' | 'desc';
  /** Shows this many stars instead of a text. */
  rate?: number;
  item?: T;
  /** The last row of a sheet has round corners. */
  last?: boolean;
  disabled?: boolean;
  onPress?: (checked: boolean, item?: T) => void;
};

/** A row of a filter list. It doesn't check itself: the caller changes `checked` in `onPress`. */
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
  <Pressable
    role="checkbox"
    aria-checked={checked}
    aria-label={text || (rate ? `${rate} / 5` : undefined)}
    disabled={disabled}
    style={({ pressed }) => [last && roundBottom(16), pressed && { opacity: 0.8, backgroundColor: colors.fillPrimary }]}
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
  </Pressable>
);
