import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { reportError } from '@/platform/errorReports/reportError';

type Props = {
  /** Fills the top of the sheet. */
  picture: ReactNode;
  title: string;
  description: string;
  button: Pick<ButtonProps, 'text' | 'variant' | 'textWeight'>;
  /** If it fails, the sheet stays open. */
  onPress: () => Promise<void>;
  ref: Ref<BottomSheetRef>;
};

/** Explains in the app's own words what a permission is for, before the system asks for it. */
export const PermissionSheet = ({ picture, title, description, button, onPress, ref }: Props) => {
  const { run } = useOneAtATime();
  const press = () => run(() => onPress().catch(reportError));

  return (
    <BottomSheet ref={ref}>
      <View style={styles.picture}>{picture}</View>
      <SafeAreaViewFixed edges={['bottom']} style={styles.content}>
        <Heading text={title} textAlign="center" style={styles.title} />
        <Text text={description} textAlign="center" style={styles.description} />
        <Button {...button} size="lg" onPress={press} style={styles.button} />
      </SafeAreaViewFixed>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 390 / 208, marginBottom: moderateScale(46) },
  content: { paddingHorizontal: 16 },
  title: { marginBottom: 16 },
  description: { marginBottom: moderateScale(28) },
  button: { marginBottom: 16 },
});
