import { StyleSheet } from 'react-native';
import { softShadow } from '@/elements/softShadow';
import { colors } from '@/elements/theme';

/** A section of the home: a box with its title at the top. */
export const shelfStyles = StyleSheet.create({
  shelf: {
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 10,
    paddingTop: 18,
    paddingBottom: 12,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: colors.fillLight,
    ...softShadow(12, 1),
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 14,
  },
});
