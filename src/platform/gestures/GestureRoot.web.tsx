/** In a browser gestures need no root. */
export { View as GestureRoot } from 'react-native';
