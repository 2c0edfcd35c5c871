import { StyleSheet } from 'react-native';
import { heavyShadow } from './heavyShadow';
import { LightTheme } from './theme';

const { fillLight } = LightTheme.colors;

export const formSectionCardStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingTop: 18,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: fillLight,
    ...heavyShadow({ blur: 12, y: 6, elevation: 2 }),
  },
});
