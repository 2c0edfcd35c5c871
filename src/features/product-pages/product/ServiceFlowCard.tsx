import { Pressable, StyleSheet, View } from 'react-native';
import type { ServiceStepSchema } from '@/api/packages/schemas';
import { UNKNOWN } from '@/base/numberFormatter';
import { useI18n } from '@/base/texts/useI18n';
import { HtmlText } from '@/catalogue/HtmlText';
import { Price } from '@/catalogue/Price';
import { moderateScale } from '@/elements/scaling';
import { whiteCard } from '@/elements/softShadow';
import { Text } from '@/elements/Text';

/** "Pay at the shop": in Thai, whatever the app's language. */
const PAY_AT_SHOP = 'จ่ายที่ร้าน';

type Props = { step: ServiceStepSchema; onPress?: () => void };

/** One step of a service. With `onPress` it is small and lacks the description. */
export const ServiceFlowCard = ({ step, onPress }: Props) => {
  const { i18n } = useI18n();
  const { position, label, price, step_type, description } = step.attributes;
  const isSmall = onPress !== undefined;
  const lines = isSmall ? 1 : 3;
  const priceSize = isSmall ? 'lg' : 'xl';

  const content = (
    <>
      <Text
        text={`${i18n.t('texts.step')} ${position ?? UNKNOWN}`}
        size={isSmall ? 'xxss' : 'xs'}
        variant="secondary"
      />
      <Text
        text={label}
        size={isSmall ? 'sm' : 'base'}
        weight={isSmall ? 'regular' : 'medium'}
        numberOfLines={lines}
        style={styles.label}
      />
      {step_type === 'payment' &&
        (price ? (
          <Price price={price} priceSize={priceSize} currencySize={priceSize} />
        ) : (
          <Text text={PAY_AT_SHOP} size={priceSize} weight="semibold" numberOfLines={lines} />
        ))}
      {!isSmall && description && (
        <View style={styles.description}>
          <HtmlText text={description} />
        </View>
      )}
    </>
  );

  if (!isSmall) return <View style={[styles.card, styles.wide]}>{content}</View>;
  return (
    <Pressable role="button" style={[styles.card, styles.small]} onPress={onPress}>
      {content}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  card: { paddingVertical: 8, paddingHorizontal: 10, ...whiteCard },
  small: { width: moderateScale(180, 1), minHeight: moderateScale(76, 1) },
  wide: { minHeight: moderateScale(94, 1) },
  label: { marginTop: 2, marginBottom: 4 },
  /** Cancels the side margins of `HtmlText`: the card has its own. */
  description: { marginHorizontal: -16 },
});
