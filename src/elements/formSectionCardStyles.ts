import { StyleSheet } from 'react-native';
import { LightTheme } from './theme';

const { fillLight, shadowHeavy } = LightTheme.colors;

export const formSectionCardStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingTop: 18,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: fillLight,
    shadowColor: shadowHeavy,
    shadowOffset: { width: 0, height: 6 },
    shadowOpacity: 0.08,
    shadowRadius: 12,
    elevation: 2,
  },
});
