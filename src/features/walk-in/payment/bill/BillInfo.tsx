import { Pressable, StyleSheet, View } from 'react-native';
import { OFFLINE_DISCLAIMER_LINK } from '@/base/config';
import { openRoute } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { HitSlop } from '@/elements/HitSlop';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { ClinicPicture } from './ClinicPicture';

const showExclusions = () => openRoute('web_view_modal', { url: OFFLINE_DISCLAIMER_LINK });

/** Says why to pay with the app, and links to the packages that are excluded. */
export const BillInfo = ({ isForOrderItem }: { isForOrderItem: boolean }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        <Text
          text={i18n.t(
            isForOrderItem ? 'texts.pay_additional_fee_for_service' : 'texts.get_special_discount_offline_payment',
          )}
          size="xl"
          weight="semibold"
          role="heading"
        />
        {!isForOrderItem && (
          <Pressable role="link" style={styles.link} onPress={showExclusions}>
            <HitSlop />
            <Text text={i18n.t('texts.see_inapplicable_packages')} size="sm" variant="secondary" />
            <Icon name="arrowStrokeRight" size={12} variant="secondary" />
          </Pressable>
        )}
      </View>
      <ClinicPicture />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 4 },
  column: { flex: 1, gap: 8 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
