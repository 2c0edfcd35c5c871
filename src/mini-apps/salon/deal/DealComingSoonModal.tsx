import { StyleSheet, View } from 'react-native';
import { SALON_OWNER_FORM_LINK, TAVORO_CDN_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { openExternalLink } from '@/contact/openExternalLink';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Modal } from '@/elements/windows/Modal';
import { ToolIllustration } from '@/mini-app-shared/ToolIllustration';
import { cardModalProps } from './cardModalProps';

const WINDOW = cardModalProps('90%', 360);

type Props = { visible: boolean; trackStep: (step: string) => void; onClose: () => void };

/** Opens instead of a checkout, as deals can't be bought yet. */
export const DealComingSoonModal = ({ visible, trackStep, onClose }: Props) => {
  const { i18n, t } = useI18n('salon');
  const [before, after] = t('deal_found.coming_soon.salon_owner_text').split('*');

  const openForm = () => {
    openExternalLink(SALON_OWNER_FORM_LINK);
    trackStep('salon_owner_form_clicked');
  };
  const confirm = () => {
    trackStep('got_it_button_clicked');
    onClose();
  };

  return (
    <Modal {...WINDOW} closable={false} visible={visible} onRequestClose={onClose}>
      <View style={styles.content}>
        <ToolIllustration source={`${TAVORO_CDN_URL}/salon-seekers/tavoro-logo.png`} size={moderateScale(60)} />
        <Heading text={t('deal_found.coming_soon.title')} size="xxl" weight="bold" textAlign="center" />
        <Text text={t('deal_found.coming_soon.subtitle')} weight="medium" textAlign="center" />
        <Text text={t('deal_found.coming_soon.message')} variant="secondary" textAlign="center" />
        <View style={styles.owners}>
          <Text text={t('deal_found.coming_soon.salon_owner_title')} weight="semibold" textAlign="center" />
          <Text textAlign="center">
            {before}
            <Text
              text={t('deal_found.coming_soon.salon_owner_form_link')}
              role="link"
              variant="brand"
              style={styles.link}
              onPress={openForm}
            />
            {after}
          </Text>
        </View>
        <Button text={i18n.t('buttons.got_it')} size="lg" onPress={confirm} />
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 14, padding: 20 },
  owners: { gap: 6, padding: 14, borderRadius: 12, backgroundColor: colors.fillPrimary },
  link: { textDecorationLine: 'underline' },
});
