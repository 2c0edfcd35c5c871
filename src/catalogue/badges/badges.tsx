import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { BadgePill } from './BadgePill';
import { GiftPicture, MedalPicture, RosettePicture, TicketPicture } from './badgePictures';

type Style = { style?: StyleProp<ViewStyle> };
type Position = Style & { position: number };
type OneText = Style & { text?: string };

/** A faint picture at the end of a large badge. */
const Mark = ({ children }: { children: ReactNode }) => <View style={styles.mark}>{children}</View>;

export const TopProductBadge = ({ position, style }: Position) => {
  const { i18n } = useI18n();
  return (
    <BadgePill
      text={i18n.t('texts.top_product_list', { position })}
      look="topProduct"
      before={<MedalPicture />}
      style={style}
    />
  );
};

export const TopBrandBadge = ({ position, style }: Position) => {
  const { i18n } = useI18n();
  return (
    <BadgePill
      text={i18n.t('texts.top_brand_list', { position })}
      look="topBrand"
      before={<RosettePicture />}
      style={style}
    />
  );
};

export const TopLargeProductBadge = ({ position, style }: Position) => {
  const { i18n } = useI18n();
  return (
    <BadgePill
      text={i18n.t('texts.top_product_list_short', { position })}
      look="topProduct"
      soft
      spread
      after={
        <Mark>
          <MedalPicture size={28} />
        </Mark>
      }
      style={[styles.box, style]}
    />
  );
};

export const CouponBadge = ({ text, style }: OneText) => {
  const { i18n } = useI18n();
  if (!text) return null;
  return <BadgePill text={i18n.t('texts.coupon', { text })} look="coupon" before={<TicketPicture />} style={style} />;
};

export const CouponLargeBadge = ({ text, style }: OneText) => {
  const { i18n } = useI18n();
  if (!text) return null;
  return (
    <BadgePill
      text={i18n.t('texts.coupon', { text })}
      look="coupon"
      soft
      spread
      after={
        <Mark>
          <TicketPicture size={28} />
        </Mark>
      }
      style={[styles.box, style]}
    />
  );
};

type FreebieProps = OneText & { variant?: 'base' | 'transparent' };

export const FreebieBadge = ({ text, variant = 'base', style }: FreebieProps) => {
  if (!text) return null;
  const isBase = variant === 'base';
  const behindText = (
    <View style={styles.behindText}>
      <GiftPicture size={25} />
    </View>
  );
  return (
    <BadgePill
      text={text}
      look="coupon"
      before={isBase && <GiftPicture />}
      after={!isBase && behindText}
      style={[styles.wide, style]}
    />
  );
};

type CommentProps = OneText & { showQuotes?: boolean; variant?: 'primary' | 'secondary' };

/** What a customer said. */
export const BestCommentBadge = ({ text, showQuotes = true, variant = 'primary', style }: CommentProps) => {
  if (!text) return null;
  const isLarge = variant === 'secondary';
  return (
    <BadgePill
      text={text}
      look="comment"
      soft={isLarge}
      quoted={showQuotes}
      style={[isLarge ? styles.largeComment : styles.wide, style]}
    />
  );
};

const styles = StyleSheet.create({
  box: { gap: 0, height: 29, paddingLeft: 10, paddingRight: 0, borderRadius: 8 },
  mark: { marginTop: -4, marginLeft: -2, marginRight: 2, opacity: 0.4 },
  wide: { paddingLeft: 13, paddingRight: 15 },
  largeComment: { height: 29, paddingLeft: 16, paddingRight: 18, borderRadius: 8 },
  behindText: { width: 37, marginLeft: -17, alignItems: 'flex-end', opacity: 0.4 },
});
