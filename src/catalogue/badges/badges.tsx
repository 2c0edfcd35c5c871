import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useI18n } from '@/app/texts/useI18n';
import { Text } from '@/elements/Text';
import '../texts';
import { BadgePill } from './BadgePill';
import { GiftPicture, MedalPicture, TicketPicture } from './badgePictures';

type Style = { style?: StyleProp<ViewStyle> };

const Faint = ({ children }: { children: React.ReactNode }) => <View style={styles.faint}>{children}</View>;

export const TopProductBadge = ({ position, style }: Style & { position: number }) => {
  const { i18n } = useI18n();
  return (
    <BadgePill
      text={i18n.t('texts.top_product_list', { position })}
      color="topProduct"
      textVariant="attention"
      before={<MedalPicture />}
      style={style}
    />
  );
};

export const TopLargeProductBadge = ({ position, style }: Style & { position: number }) => {
  const { i18n } = useI18n();
  return (
    <BadgePill
      text={i18n.t('texts.top_product_list_short', { position })}
      color="topProduct"
      textVariant="attention"
      size="large"
      after={
        <Faint>
          <MedalPicture size={28} />
        </Faint>
      }
      style={style}
    />
  );
};

export const CouponBadge = ({ text, style }: Style & { text?: string | null }) => {
  const { i18n } = useI18n();
  if (!text) return null;
  return (
    <BadgePill
      text={i18n.t('texts.coupon', { text })}
      color="coupon"
      textVariant="error"
      before={<TicketPicture />}
      style={style}
    />
  );
};

export const CouponLargeBadge = ({ text, style }: Style & { text?: string | null }) => {
  const { i18n } = useI18n();
  if (!text) return null;
  return (
    <BadgePill
      text={i18n.t('texts.coupon', { text })}
      color="coupon"
      textVariant="error"
      size="large"
      after={
        <Faint>
          <TicketPicture size={28} />
        </Faint>
      }
      style={style}
    />
  );
};

type FreebieProps = Style & { text?: string | null; variant?: 'base' | 'transparent' };

export const FreebieBadge = ({ text, variant = 'base', style }: FreebieProps) => {
  if (!text) return null;
  const isBase = variant === 'base';
  return (
    <BadgePill
      text={text}
      color="coupon"
      textVariant="error"
      before={isBase && <GiftPicture />}
      after={
        !isBase && (
          <Faint>
            <GiftPicture size={25} />
          </Faint>
        )
      }
      style={style}
    />
  );
};

type CommentProps = Style & { text?: string | null; showQuotes?: boolean; variant?: 'primary' | 'secondary' };

/** What a customer said. */
export const BestCommentBadge = ({ text, showQuotes = true, variant = 'primary', style }: CommentProps) => {
  if (!text) return null;
  const quote = showQuotes && <Text text="“" size="xs" variant="attention" style={styles.quote} />;
  return (
    <BadgePill
      text={text}
      color="comment"
      textVariant="attention"
      size={variant === 'primary' ? 'base' : 'large'}
      before={quote}
      after={quote}
      style={style}
    />
  );
};

const styles = StyleSheet.create({
  faint: { marginLeft: 'auto', marginTop: -2, opacity: 0.4 },
  quote: { alignSelf: 'flex-start' },
});
