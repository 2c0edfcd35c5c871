import { StyleSheet } from 'react-native';
import { heavyShadow } from './heavyShadow';
import { colors } from './theme';

export const formSectionCardStyles = StyleSheet.create({
  card: {
    paddingHorizontal: 12,
    paddingTop: 18,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 12, y: 6 }),
  },
});
