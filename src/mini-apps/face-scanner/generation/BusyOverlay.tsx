import { StyleSheet, View } from 'react-native';
import { Loader } from '@/elements/Loader';
import { LightTheme } from '@/elements/theme';

/** Over a whole page while a picture is saved or shared: nothing else may begin. */
export const BusyOverlay = () => (
  <View style={styles.overlay}>
    <Loader size="large" color={LightTheme.colors.iconLight} />
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 10,
    elevation: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
