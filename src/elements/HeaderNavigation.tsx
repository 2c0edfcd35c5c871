import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CircleIcon } from './CircleIcon';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { moderateScale } from './scaling';
import { Text } from './Text';

/** Room that a screen leaves at its top if the header floats over its content. */
export const HEADER_NAVIGATION_MIN_HEIGHT = moderateScale(48);

const CIRCLES = {
  circled: { buttonSize: 35, iconSize: 20 },
  small_circled: { buttonSize: 27, iconSize: 15 },
};

type Props = {
  onPressBack?: () => void;
  text?: string;
  /** Maximum number of lines of the title. */
  lines?: number;
  /** The circled variants are for headers over pictures. */
  backVariant?: 'bare' | keyof typeof CIRCLES;
  /** Fills the row to the right of the title. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  leftStyles?: StyleProp<ViewStyle>;
  centerStyles?: StyleProp<ViewStyle>;
};

export const HeaderNavigation = ({
  onPressBack,
  text,
  lines = 1,
  backVariant = 'bare',
  children,
  style,
  leftStyles,
  centerStyles,
}: Props) => (
  <View style={[styles.header, style]}>
    {(onPressBack || text) && (
      <View style={[styles.left, leftStyles]}>
        {onPressBack && (
          <IconButton style={styles.back} onPress={() => onPressBack()}>
            {backVariant === 'bare' ? (
              <Icon name="arrowLeft" size={19} />
            ) : (
              <CircleIcon
                name="arrowLeft"
                variant="glassDark"
                {...CIRCLES[backVariant]}
                iconVariant="light"
                iconStyle={styles.arrow}
              />
            )}
          </IconButton>
        )}
        {text ? (
          <Text
            text={text}
            size="xl"
            weight="semibold"
            numberOfLines={lines}
            ellipsizeMode="tail"
            style={styles.title}
          />
        ) : null}
      </View>
    )}
    <View style={[styles.center, centerStyles]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 14,
    paddingRight: 18,
    paddingVertical: 4,
    minHeight: HEADER_NAVIGATION_MIN_HEIGHT,
  },
  left: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 2 },
  // Its touch area overlaps the title and has to lie above it.
  back: { flexShrink: 0, width: 30, height: 32, zIndex: 1 },
  arrow: { marginLeft: -1 },
  title: { flexShrink: 1, lineHeight: moderateScale(28) },
  // A long title shrinks, not the content beside it.
  center: { flexGrow: 1, flexShrink: 0 },
});
