import { StyleSheet } from 'react-native';
import { fontFamily } from '../../fontStyles';
import { moderateScale } from '../../scaling';
import { palette } from './palette';

export const inputStyles = StyleSheet.create({
  input: {
    width: '100%',
    minHeight: 64,
    paddingVertical: 18,
    paddingHorizontal: 23,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: palette.dark,
    backgroundColor: palette.lightGray,
    color: palette.dark,
    fontFamily: fontFamily('regular'),
    fontSize: moderateScale(14),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  caption: { fontSize: 12, lineHeight: 17 },
});
