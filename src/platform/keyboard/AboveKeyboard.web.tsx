/** A browser makes room for its keyboard itself. */
export { View as AboveKeyboard } from 'react-native';
