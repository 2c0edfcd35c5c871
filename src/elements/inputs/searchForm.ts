import { StyleSheet } from 'react-native';
import { z } from 'zod';
import { moderateScale } from '../scaling';
import { schemaResolver } from './schemaResolver';

export const searchFormResolver = schemaResolver(z.object({ text: z.string() }));

export const searchFormStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: { minWidth: moderateScale(82), flexShrink: 0 },
});
