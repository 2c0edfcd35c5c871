import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { dimWhenPressed } from '../dimWhenPressed';

type Props = { children: ReactNode; onPress?: () => void; right?: boolean; disabled?: boolean };

/** An icon over one end of a text field. Presses beside it reach the field. */
export const TextFieldIcon = ({ children, onPress, right = false, disabled = false }: Props) => {
  const style = [styles.icon, right ? styles.right : styles.left];
  if (!onPress) {
    return (
      <View pointerEvents="box-none" style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable disabled={disabled} style={dimWhenPressed(style)} onPress={onPress}>
      {children}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: 48,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 0 },
  right: { right: 0 },
});
