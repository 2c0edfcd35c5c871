/*
 * Places a large button at the bottom of a page, with optional content under it. The padding grows
 * with the device's bottom inset.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sheetStyles } from '@/catalogue/sheetStyles';
import { Button } from '@/elements/Button';

type Props = { text: string; disabled?: boolean; onPress: () => void; children?: ReactNode };

/** The page's main button, below the scrolling content. */
export const SalonFooter = ({ text, disabled, onPress, children }: Props) => {
  // An inset of 34 gives a padding of 46; without one, 12 remains.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[sheetStyles.footer, { paddingBottom: bottom + 12 }]}>
      <Button text={text} size="lg" textSize="lg" disabled={disabled} onPress={onPress} />
      {children}
    </View>
  );
};
