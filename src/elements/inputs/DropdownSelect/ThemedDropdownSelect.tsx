import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { CircleIcon } from '../../CircleIcon';
import { fontFamily } from '../../fontStyles';
import { moderateScale } from '../../scaling';
import { colors } from '../../theme';
import { DropdownSelect, type DropdownSelectProps } from './DropdownSelect';
import type { Value } from './options';

type Props<V extends Value> = DropdownSelectProps<V> & {
  invalid?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The select in the look of the app's fields. */
export const ThemedDropdownSelect = <V extends Value>({ invalid, style, dropdownStyle, ...rest }: Props<V>) => (
  <View style={style}>
    <DropdownSelect<V>
      {...(rest as DropdownSelectProps<V>)}
      dropdownStyle={[styles.field, invalid && styles.invalid, dropdownStyle]}
      placeholderStyle={styles.placeholder}
      selectedItemStyle={styles.chosen}
      dropdownIcon={<CircleIcon name="arrowStrokeRight" iconSize={9} />}
      listComponentStyles={{ itemSeparatorStyle: styles.separator }}
    />
  </View>
);

const font = { fontFamily: fontFamily('medium'), fontSize: moderateScale(16.2), lineHeight: moderateScale(23) };

const styles = StyleSheet.create({
  field: {
    paddingHorizontal: 16,
    borderRadius: 8,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
  },
  invalid: { borderColor: colors.borderError },
  placeholder: { ...font, color: colors.textSecondary },
  chosen: { ...font, color: colors.textPrimary },
  separator: { height: 0, backgroundColor: 'transparent' },
});
