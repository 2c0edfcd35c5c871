import { StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { WebPage } from '@/elements/WebPage';

const GATEWAYS = ['two_c_two_p', 'beam'];

/** Makes the gateway's page as wide as the phone, and keeps it so. */
const FIT_PHONE = `
  const viewport = document.createElement('meta');
  viewport.name = 'viewport';
  viewport.content = 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0';
  document.head.appendChild(viewport);
`;

type Props = { url: string; system: string };

/** The payment gateway's own page. What comes of the payment only the order tells. */
export const PaymentWebViewContainer = ({ url, system }: Props) => {
  const { i18n } = useI18n();
  if (!url || !GATEWAYS.includes(system)) return null;
  return (
    <WebPage
      isPrivate
      goesAnywhere
      url={url}
      title={i18n.t('texts.secure_payment')}
      injectedScript={FIT_PHONE}
      style={styles.page}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, borderRadius: 12, overflow: 'hidden' } });
