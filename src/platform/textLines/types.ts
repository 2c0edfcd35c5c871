import type { Ref } from 'react';
import type { Text, TextProps } from 'react-native';

/** Props for the `Text` whose lines are reported. */
export type TextLines = Pick<TextProps, 'onTextLayout'> & { ref?: Ref<Text> };
