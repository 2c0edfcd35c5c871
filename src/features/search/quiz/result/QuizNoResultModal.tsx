import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { NoContentPicture } from '@/elements/pictures/NoContentPicture';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';

type Props = { isOpen: boolean; onPressBack: () => void };

/** Opens when no clinic matches, and leads back to the questions. If the user closes it, the empty map stays. */
export const QuizNoResultModal = ({ isOpen, onPressBack }: Props) => {
  const { i18n } = useI18n();
  const sheet = useRef<BottomSheetRef>(null);

  useEffect(() => {
    if (!isOpen) return;
    sheet.current?.present();
    return () => sheet.current?.dismiss();
  }, [isOpen]);

  return (
    <BottomSheet ref={sheet} backgroundStyle={styles.sheet}>
      <SafeAreaViewFixed edges={['bottom']} style={styles.content}>
        <NoContentPicture />
        <Text text={i18n.t('texts.quiz_no_result_text')} size="xl" weight="semibold" textAlign="center" />
        <Button
          text={i18n.t('buttons.back_to_quiz')}
          size="lg"
          textSize="lg"
          style={styles.button}
          onPress={onPressBack}
        />
      </SafeAreaViewFixed>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.fillPrimary },
  content: { alignItems: 'center', gap: 20, paddingHorizontal: 18, paddingTop: 40 },
  button: { marginBottom: 16 },
});
