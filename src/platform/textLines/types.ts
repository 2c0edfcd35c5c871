import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** Properties of the text whose lines are wanted. */
export type TextLines = Pick<TextProps, 'onTextLayout'> & { ref?: Ref<Text> };
