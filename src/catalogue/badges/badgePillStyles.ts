import { StyleSheet } from 'react-native';

/** The round form that badges share; their height is the ticker's. */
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
  large: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 29,
    paddingLeft: 10,
    borderRadius: 8,
    overflow: 'hidden',
  },
  text: { flexShrink: 1 },
});
