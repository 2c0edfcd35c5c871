import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loader } from './Loader';
import { LightTheme } from './theme';

/** Floats at the top of a list that is being fetched again. */
export const AbsoluteLoader = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View pointerEvents="none" style={[styles.band, style]}>
    <View style={styles.pill}>
      <Loader />
    </View>
  </View>
);

const { fillLight, shadowHeavy } = LightTheme.colors;

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 4, alignItems: 'center', justifyContent: 'center' },
  pill: {
    paddingHorizontal: 22,
    paddingVertical: 5,
    borderRadius: 20,
    backgroundColor: fillLight,
    shadowColor: shadowHeavy,
    shadowOpacity: 0.08,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 4,
    elevation: 1,
  },
});
