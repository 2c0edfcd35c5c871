import { StyleSheet } from 'react-native';

export const fullFlexStyles = StyleSheet.create({ container: { flex: 1 } });
