import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { heavyShadow } from './heavyShadow';
import { Loader } from './Loader';
import { colors } from './theme';

/** Floats over a list that is being fetched again: at its top, unless `style` places it by `bottom`. */
export const AbsoluteLoader = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const isAtTop = StyleSheet.flatten(style)?.bottom === undefined;
  return (
    <View pointerEvents="none" style={[styles.band, isAtTop && styles.top, style]}>
      <View style={styles.pill}>
        <Loader />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  top: { top: 0 },
  band: { position: 'absolute', left: 0, right: 0, zIndex: 4, alignItems: 'center', justifyContent: 'center' },
  pill: {
    paddingHorizontal: 22,
    paddingVertical: 5,
    borderRadius: 20,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 4, y: 1 }),
  },
});
