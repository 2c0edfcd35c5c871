/*
 * Puts a centred title and a secondary text on the shared card, with the caller's children below
 * them. `style` comes after the card's own style, so it wins where both set the same property.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { sharedTransformStyles } from '../features/sharedTransformStyles';

type Props = { title: string; text: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Explains a tool before the user adds a photo. */
export const Guide = ({ title, text, style, children }: Props) => (
  <View style={[sharedTransformStyles.card, style]}>
    <Heading text={title} size="xxl" weight="bold" textAlign="center" />
    <Text text={text} variant="secondary" textAlign="center" />
    {children}
  </View>
);
