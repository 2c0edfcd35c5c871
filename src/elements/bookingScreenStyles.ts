import { StyleSheet } from 'react-native';

export const bookingScreenStyles = StyleSheet.create({
  container: { flexGrow: 1 },
  loader: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  /** Behind the content; give it `pointerEvents="none"`. */
  gradient: { ...StyleSheet.absoluteFill, zIndex: 0 },
  productCard: { marginVertical: 14 },
});
