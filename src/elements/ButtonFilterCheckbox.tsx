import { TouchableHighlight, View } from 'react-native';
import { CheckRow } from './CheckRow';
import { Icon } from './Icon';
import { roundBottom } from './shapes';
import { colors } from './theme';

type Props = {
  text?: string;
  textNumberOfLines?: number;
  checked?: boolean;
  /** The mark of a sort row is an arrow. */
  sort?: 'asc' | 'desc';
  /** That many stars. */
  rate?: number;
  /** The bottom row of a sheet. */
  last?: boolean;
  onPress: () => void;
};

/** A row of a filter list. Whether it is checked is up to whoever is told of the press. */
export const ButtonFilterCheckbox = ({
  text = '',
  textNumberOfLines = 1,
  checked = false,
  sort,
  rate,
  last = false,
  onPress,
}: Props) => (
  <TouchableHighlight
    role="checkbox"
    aria-checked={checked}
    aria-label={text || (rate ? `${rate} / 5` : undefined)}
    underlayColor={colors.fillPrimary}
    activeOpacity={0.8}
    style={last && roundBottom(16)}
    onPress={onPress}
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
