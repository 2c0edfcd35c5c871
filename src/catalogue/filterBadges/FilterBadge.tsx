import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pressedState } from '@/elements/pressedState';
import { Text, type TextProps } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BrandOptionIcon } from './brandOptionIcons';

type Props = {
  /** The option's type, which decides the icon. */
  name?: string;
  text?: string;
  active?: boolean;
  /** Without it the chip can't be pressed. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: TextProps['style'];
};

/** A chip with one of the marketplace's brand options, e.g. "parking". */
export const FilterBadge = ({ name = '', text, active = false, onPress, style, textStyle }: Props) => {
  const look = [styles.chip, active && styles.active, style];
  const content = (
    <>
      <BrandOptionIcon type={name} />
      <Text
        text={text}
        size="xs"
        variant={active ? 'brand' : 'primary'}
        weight={active ? 'medium' : 'regular'}
        style={textStyle}
      />
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Pressable role="button" {...pressedState(active)} style={look} onPress={onPress}>
      {content}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 29,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 50,
    backgroundColor: colors.fillPrimary,
  },
  active: { borderWidth: 1, borderColor: colors.borderBrand },
});
