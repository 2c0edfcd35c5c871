import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { heavyShadow } from '@/elements/heavyShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { CardWindow } from '@/elements/windows/CardWindow';
import { TavoroLogo } from './drawings/TavoroLogo';
import { openStoreForReview } from './openStoreForReview';

export type ReviewModalRef = { open: () => void; close: () => void };

type Props = { title?: string; description?: string; ref?: Ref<ReviewModalRef> };

/** Asks the user to rate the app. Screens open it after a success, such as a payment. */
export const ReviewModal = ({ title, description, ref }: Props) => {
  const { i18n } = useI18n();
  const [isVisible, setVisible] = useState(false);
  const close = () => setVisible(false);

  useImperativeHandle(ref, () => ({ open: () => setVisible(true), close }), []);
  useEffect(() => {
    captureAnalyticsEvent('app_store_review_user_prompted_for_review');
  }, []);

  const rate = () => {
    openStoreForReview();
    captureAnalyticsEvent('app_store_review_go_write_review_button_click');
    close();
  };
  const leave = () => {
    close();
    captureAnalyticsEvent('app_store_review_not_now_clicked');
  };

  return (
    <CardWindow visible={isVisible} onClose={leave} onBack={close} style={styles.card}>
      <View style={styles.logo}>
        <TavoroLogo />
      </View>
      <View style={styles.message}>
        <Heading text={title || i18n.t('texts.enjoying_tavoro')} size="lg" textAlign="center" />
        <Text
          text={description || i18n.t('texts.enjoying_tavoro_description')}
          textAlign="center"
          style={styles.description}
        />
      </View>
      <View style={styles.line} />
      <View style={styles.buttons}>
        <Button text={i18n.t('buttons.rate_tavoro')} textWeight="semibold" onPress={rate} />
        <Button text={i18n.t('buttons.later')} textWeight="semibold" variant="light_flat" onPress={leave} />
      </View>
    </CardWindow>
  );
};

const styles = StyleSheet.create({
  card: {
    width: 320,
    padding: 20,
    borderWidth: 2,
    borderColor: colors.fillLight,
    backgroundColor: colors.fillSecondary,
  },
  logo: {
    width: 78,
    height: 74,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillLight,
    ...heavyShadow({ blur: 4, y: 1, color: colors.shadowDefault }),
  },
  message: { gap: 6 },
  description: { opacity: 0.85 },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: colors.borderDefault },
  buttons: { alignSelf: 'stretch', gap: 10 },
});
