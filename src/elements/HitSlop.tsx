import { StyleSheet, View } from 'react-native';

/**
 * Put this into a small button to enlarge its touch area without moving anything: `hitSlop` does nothing in a browser.
 * Elements after the button lie above the enlarged area, so they keep their own.
 */
export const HitSlop = () => <View style={styles.room} />;

const FINGER = 44;

const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: FINGER,
    minHeight: FINGER,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
