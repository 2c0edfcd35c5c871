import { useState } from 'react';
import { Dimensions, Pressable, StyleSheet, View } from 'react-native';
import type { ProductResponse } from '@/api/packages/fetchProduct';
import { useI18n } from '@/base/texts/useI18n';
import { GiftPicture } from '@/catalogue/badges/badgePictures';
import { HtmlText } from '@/catalogue/HtmlText';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { useRemainingTime } from '@/catalogue/product/useRemainingTime';
import { Picture } from '@/elements/Picture';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { Modal } from '@/elements/windows/Modal';
import { ProductPageCard } from './ProductPageCard';

type Freebie = NonNullable<ProductResponse['data']['attributes']['freebie']>;

const DAYS_LIMIT = 3;

const EndRow = ({ end }: { end: string }) => {
  const { i18n } = useI18n();
  const { textPrimaryVariant } = useProductThemeVariant();
  const left = useRemainingTime(end);
  if (!left) return null;
  if (left.days <= DAYS_LIMIT) {
    return <Text text={`${i18n.t('texts.ends_in')} ${left.clock()}`} size="sm" variant={textPrimaryVariant} />;
  }
  return (
    <View style={styles.row}>
      <Text
        text={`${i18n.t('freebie.only')} ${left.days} ${i18n.t('freebie.days_left')}`}
        size="sm"
        weight="semibold"
        variant="coral"
      />
      <Text text={i18n.t('freebie.read_terms_and_conditions')} size="sm" weight="semibold" variant="secondary" />
    </View>
  );
};

/** The free gift that comes with the package, until the offer ends. */
export const Freebies = ({ data: { name, description, icon, end_at } }: { data: Freebie }) => {
  const { i18n } = useI18n();
  const { textPrimaryVariant } = useProductThemeVariant();
  const [isOpen, setOpen] = useState(false);
  const isOver = useRemainingTime(end_at)?.isOver;
  if (isOver) return null;
  return (
    <ProductPageCard style={styles.card}>
      <View style={styles.gift}>
        <GiftPicture size={26} />
      </View>
      <Pressable role="button" disabled={!description} style={styles.content} onPress={() => setOpen(true)}>
        <View style={styles.texts}>
          <Text
            text={`${i18n.t('freebie.free_gift')}: ${name}`}
            size="sm"
            weight="semibold"
            variant={textPrimaryVariant}
          />
          {end_at && <EndRow end={end_at} />}
        </View>
        <Picture source={icon} fallback={null} contentFit="contain" style={styles.icon} />
      </Pressable>
      {description && (
        <Modal visible={isOpen} title={name} onRequestClose={() => setOpen(false)}>
          <ScrollView style={styles.terms}>
            <HtmlText text={description} />
          </ScrollView>
        </Modal>
      )}
    </ProductPageCard>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 0, marginBottom: 8, paddingVertical: 10 },
  gift: { position: 'absolute', top: -7, left: -8 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 24, paddingRight: 12 },
  texts: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  icon: { width: moderateScale(60), height: moderateScale(38) },
  terms: { maxHeight: Math.max(160, 0.7 * Dimensions.get('window').height - 320), marginBottom: 32 },
});
