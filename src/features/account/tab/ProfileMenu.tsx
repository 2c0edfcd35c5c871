import { Pressable, StyleSheet, View } from 'react-native';
import { ABOUT_US_LINK, APP_LINK, POLICIES_LINK, REWARDS_LINK } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { linking } from '@/contact/linking';
import { useProfileContactAgent } from '@/contact/useProfileContactAgent';
import { Icon } from '@/elements/Icon';
import type { IconName } from '@/elements/iconNames';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { PharmacyChatDisclaimerSheet } from '@/entries/PharmacyChatDisclaimerSheet';
import { useNavigateToOfflinePayment } from '@/entries/useNavigateToOfflinePayment';
import { useNavigateToPharmacyChat } from '@/entries/useNavigateToPharmacyChat';

type RowProps = { icon: IconName; text: string; note?: string; onPress: () => void };

const Row = ({ icon, text, note, onPress }: RowProps) => (
  <Pressable role="link" aria-label={text} style={styles.row} onPress={onPress}>
    <Icon name={icon} size={22} variant="weak" />
    <Text text={text} weight="medium" />
    {note && (
      <View style={styles.note}>
        <Text text={note} size="xxss" variant="error" numberOfLines={1} />
      </View>
    )}
    <View style={styles.space} />
    <Icon name="arrowStrokeRight" size={16} />
  </Pressable>
);

const openPage = (url: string) => openRoute('web_view_modal', { url });

export const ProfileMenu = () => {
  const { i18n } = useI18n();
  const walkIn = useNavigateToOfflinePayment();
  const { disclaimerModalRef, onPress: openPharmacy } = useNavigateToPharmacyChat();
  const agent = useProfileContactAgent();
  return (
    <View style={styles.card}>
      <Row
        icon="store"
        text={i18n.t('buttons.pay_offline_order')}
        note={i18n.t('texts.cash_back')}
        onPress={walkIn.onPress}
      />
      <Row icon="pharmacyChat" text={i18n.t('texts.pharmacist_chat')} onPress={openPharmacy} />
      <Row icon="gift" text={i18n.t('buttons.privileges_and_rewards')} onPress={() => openPage(REWARDS_LINK)} />
      <Row icon="support" text={i18n.t('buttons.chat_with_qx_admins')} onPress={agent.onPress} />
      <View style={styles.line} />
      <Row icon="star" text={i18n.t('buttons.rate_our_app')} onPress={() => linking(APP_LINK, 'no_app')} />
      <Row icon="attention" text={i18n.t('buttons.about_tavoro')} onPress={() => openPage(ABOUT_US_LINK)} />
      <Row icon="terms" text={i18n.t('texts.terms_conditions')} onPress={() => openPage(POLICIES_LINK)} />
      <PharmacyChatDisclaimerSheet ref={disclaimerModalRef} />
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, paddingHorizontal: 14, paddingVertical: 4, ...whiteCard },
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 10 },
  note: {
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.borderError,
    backgroundColor: colors.gradientBadgeCouponEnd,
  },
  space: { flex: 1 },
  line: { height: 1, backgroundColor: colors.borderDefault },
});
