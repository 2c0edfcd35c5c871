import { StyleSheet, View } from 'react-native';

/**
 * Inside a small button: lets a finger press around it as well, without moving anything. The browser knows no
 * `hitSlop`. What stands after the button lies over this room, so that neighbours keep their own.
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
