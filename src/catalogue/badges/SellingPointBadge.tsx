import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { i18n as Texts } from '@/base/texts/i18n';
import { useI18n } from '@/base/texts/useI18n';
import { BadgePill } from './BadgePill';
import { GiftPicture, MedalPicture, RosettePicture, TicketPicture } from './badgePictures';
import type { Badge } from './listBadges';

type PillProps = ComponentProps<typeof BadgePill>;

/** A large badge, with its picture faded at the end. */
const inBox = (text: string, look: PillProps['look'], picture: ReactNode): PillProps => ({
  text,
  look,
  soft: true,
  spread: true,
  after: <View style={styles.mark}>{picture}</View>,
  style: styles.box,
});

const pillOf = (badge: Badge, isLarge: boolean, i18n: typeof Texts): PillProps => {
  if ('position' in badge) {
    const { kind: look, position } = badge;
    if (look === 'topBrand') {
      return { text: i18n.t('texts.top_brand_list', { position }), look, before: <RosettePicture /> };
    }
    return isLarge
      ? inBox(i18n.t('texts.top_product_list_short', { position }), look, <MedalPicture size={28} />)
      : { text: i18n.t('texts.top_product_list', { position }), look, before: <MedalPicture /> };
  }
  const { kind, text } = badge;
  if (kind === 'coupon') {
    const coupon = i18n.t('texts.coupon', { text });
    return isLarge
      ? inBox(coupon, 'coupon', <TicketPicture size={28} />)
      : { text: coupon, look: 'coupon', before: <TicketPicture /> };
  }
  if (kind === 'freebie') {
    const behindText = (
      <View style={styles.behindText}>
        <GiftPicture size={25} />
      </View>
    );
    const gift = isLarge ? { after: behindText } : { before: <GiftPicture /> };
    return { text, look: 'coupon', ...gift, style: styles.wide };
  }
  const showQuotes = kind === 'label';
  return {
    text,
    look: 'comment',
    soft: isLarge,
    showQuotes,
    style: isLarge ? styles.largeComment : styles.wide,
  };
};

type Props = { badge: Badge; isLarge?: boolean; style?: PillProps['style'] };

/** One selling point of a package or a brand, in one line. */
export const SellingPointBadge = ({ badge, isLarge = false, style }: Props) => {
  const { i18n } = useI18n();
  const pill = pillOf(badge, isLarge, i18n);
  return <BadgePill {...pill} style={[pill.style, style]} />;
};

const styles = StyleSheet.create({
  box: { gap: 0, height: 29, paddingLeft: 10, paddingRight: 0, borderRadius: 8 },
  mark: { marginTop: -4, marginLeft: -12, marginRight: 2, opacity: 0.4 },
  wide: { paddingLeft: 13, paddingRight: 15 },
  largeComment: { height: 29, paddingLeft: 16, paddingRight: 18, borderRadius: 8 },
  behindText: { width: 37, marginLeft: -17, alignItems: 'flex-end', opacity: 0.4 },
});
