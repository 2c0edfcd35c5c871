import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { country } from '@/base/country';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { useShowError } from '@/elements/useShowError';
import { BottomSheet, type BottomSheetRef } from '@/elements/windows/BottomSheet';
import { openLink } from '@/platform/links/links';
import { CornerCloseButton } from '../sheet/CornerCloseButton';
import { AssistantPicture } from './AssistantPicture';

const PhoneNumber = ({ number }: { number: string }) => {
  const { i18n } = useI18n();
  const showError = useShowError();
  const showFailure = (error: unknown) => showError(error, i18n.t('texts.oops'), i18n.t('texts.something_went_wrong'));
  const dial = () => openLink(`tel:${number}`).catch(showFailure);
  return <Text text={number} weight="semibold" role="link" style={styles.number} onPress={dial} />;
};

/** Says that the assistant is no doctor, and whom to call in an emergency. */
export const ChatInfoSheet = ({ ref }: { ref: Ref<BottomSheetRef> }) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  return (
    <BottomSheet ref={ref} handleComponent={null}>
      <View style={[styles.content, padding]}>
        <AssistantPicture assistant="doctor" size={96} />
        <Heading text={i18n.t('texts.always_consult_your_doctor')} size="lg" textAlign="center" />
        <Text>
          {`${i18n.t('texts.in_case_of_emergency_in_thailand_call')} `}
          <PhoneNumber number={country.ambulance} />
          {country.mentalHealthLine && ` ${i18n.t('texts.for_mental_health_support_call')} `}
          {country.mentalHealthLine && <PhoneNumber number={country.mentalHealthLine} />}
        </Text>
        <CornerCloseButton />
      </View>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingTop: 24, paddingHorizontal: 24 },
  number: { color: colors.textBrand },
});
