import { StyleSheet } from 'react-native';

/** The round form that badges share. */
export const badgePillStyles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 24,
    paddingLeft: 7,
    paddingRight: 13,
    borderRadius: 50,
    overflow: 'hidden',
  },
  text: { flexShrink: 1 },
});
