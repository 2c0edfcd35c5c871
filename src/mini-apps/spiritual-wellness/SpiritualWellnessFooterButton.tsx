import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/elements/Button';
import { heavyShadow } from '@/elements/heavyShadow';
import { Loader } from '@/elements/Loader';
import { colors } from '@/elements/theme';

type Props = {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** Shown beside the button. */
  children?: ReactNode;
};

/**
 * A page's main button. Place it below the scroll view and not over it, where it would cover the focused field while the keyboard
 * is open.
 */
export const SpiritualWellnessFooterButton = ({ text, onPress, disabled, isLoading, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + 12 }]}>
      <Button
        text={text}
        size="lg"
        textSize="lg"
        textWeight="semibold"
        style={styles.button}
        onPress={onPress}
        disabled={disabled}
        aria-busy={isLoading}
        before={isLoading && <Loader color={colors.textLight} />}
      />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 6, y: -3 }),
  },
  button: { flex: 1 },
});
