import { StyleSheet, View } from 'react-native';
import { SHOP_DOMAINS, WHATSAPP_PHONE_ID } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { tryOpenLink } from '@/contact/tryOpenLink';
import { haptics } from '@/elements/haptics';
import { LinearGradient } from '@/elements/LinearGradient';
import { PageLink } from '@/elements/PageLink';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useVisit } from '@/elements/visit/VisitProvider';
import { showAlert } from '@/platform/alerts/showAlert';
import { SectionTitle } from './SectionTitle';
import { StorePicture } from './StorePicture';

/** The messages are in Indonesian, whatever the app's language: so are the shop's answers. */
const SERVICES = [
  {
    id: 'health_checkup',
    colors: ['#D9EBFF', '#A9CFFF'],
    message: 'Saya datang dari aplikasi dan ingin bertanya tentang: Paket Kesehatan',
    page: '/pemeriksaan-kesehatan',
  },
  {
    id: 'dental_cleaning',
    colors: ['#D8F5F3', '#9EE0DC'],
    message: 'Saya ingin bertanya tentang: Kesehatan Gigi',
    page: '/klinik-gigi',
  },
  {
    id: 'vaccination',
    colors: ['#E9E2FF', '#C9B8FB'],
    message: 'Saya ingin bertanya tentang: Vaksin',
    page: '/vaksin',
  },
] as const;

type Service = (typeof SERVICES)[number];

const ServiceCard = ({ service }: { service: Service }) => {
  const { i18n } = useI18n();
  const visit = useVisit();

  /** Opens WhatsApp with the message already written. */
  const consult = async () => {
    haptics.buttonPress();
    const text = encodeURIComponent(`${service.message} ${SHOP_DOMAINS.id}${service.page}`);
    const outcome = await tryOpenLink(`https://api.whatsapp.com/send/?phone=${WHATSAPP_PHONE_ID}&text=${text}`);
    if (outcome === 'opened') return;
    visit.runWhenInFront(() => showAlert(i18n.t('linking.errors.head_text'), i18n.t('linking.errors.while_open')));
  };

  return (
    <PageLink aria-label={i18n.t(`texts.${service.id}`)} style={styles.card} onPress={consult}>
      <LinearGradient colors={service.colors} style={styles.backdrop} />
      <View style={styles.picture}>
        <StorePicture service={service.id} size={PICTURE} />
      </View>
      <Text text={i18n.t(`texts.${service.id}`)} weight="medium" textAlign="center" style={styles.name} />
      <View style={styles.pill}>
        <Text text={i18n.t('buttons.consult')} weight="medium" style={styles.pillText} />
      </View>
    </PageLink>
  );
};

/** The services that the shop arranges on WhatsApp. */
export const HealthStore = () => {
  const { i18n } = useI18n();
  return (
    <View>
      <SectionTitle text={i18n.t('texts.health_store_services')} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {SERVICES.map((service) => (
          <ServiceCard key={service.id} service={service} />
        ))}
      </ScrollView>
    </View>
  );
};

const PICTURE = moderateScale(130);
/** How far the picture rises above its card. */
const ABOVE = 36;

const styles = StyleSheet.create({
  row: { gap: 12, paddingHorizontal: 16 },
  card: { width: moderateScale(160), alignItems: 'center', paddingTop: 10, paddingBottom: 16 },
  backdrop: { position: 'absolute', left: 0, right: 0, top: 10 + ABOVE, bottom: 0, borderRadius: 16 },
  picture: { height: PICTURE },
  name: { minHeight: 50, marginTop: 6, paddingHorizontal: 12, fontSize: moderateScale(14) },
  pill: { paddingHorizontal: 20, paddingVertical: 8, borderRadius: 20, backgroundColor: colors.textPrimary },
  pillText: { color: colors.fillLight },
});
