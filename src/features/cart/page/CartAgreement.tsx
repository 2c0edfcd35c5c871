import { PRIVACY_LINK, TERMS_LINK } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Text } from '@/elements/Text';

const Link = ({ text, url }: { text: string; url: string }) => (
  <Text text={text} size="xss" variant="brand" role="link" onPress={() => openRoute('web_view_modal', { url })} />
);

/** Says that users agree to the terms by paying. */
export const CartAgreement = () => {
  const { i18n } = useI18n();
  return (
    <Text size="xss" variant="secondary" textAlign="center">
      {i18n.t('texts.payment_agreement')} <Link text={i18n.t('texts.privacy_policy')} url={PRIVACY_LINK} />{' '}
      {i18n.t('texts.and')} <Link text={i18n.t('texts.terms_conditions')} url={TERMS_LINK} />
    </Text>
  );
};
