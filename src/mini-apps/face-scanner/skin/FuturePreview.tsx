import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';

/** The user's photo beside a placeholder for the picture of their future skin. */
export const FuturePreview = ({ photo }: { photo: string }) => {
  const { t } = useI18n('face_skin_scanner');
  return (
    <View style={styles.preview}>
      <Text text={t('future_skin_cta_text')} textAlign="center" />
      <View style={styles.row}>
        <View style={styles.labelled}>
          <Picture source={photo} fallback={null} style={styles.picture} />
          <Text text={t('loading_now')} size="sm" />
        </View>
        <Icon name="arrowRight" size={18} variant="inactive" />
        <View style={styles.labelled}>
          <View style={[styles.picture, styles.unknown]}>
            <Text text="?" size="xxl" weight="bold" variant="light" />
          </View>
          <Text text={t('loading_future')} size="sm" />
        </View>
      </View>
    </View>
  );
};

const SIDE = moderateScale(72);

const styles = StyleSheet.create({
  preview: { gap: moderateScale(12) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: moderateScale(16) },
  labelled: { alignItems: 'center', gap: moderateScale(4) },
  picture: { width: SIDE, height: SIDE, borderRadius: moderateScale(12) },
  unknown: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.faceSkinScannerFuturePlaceholder },
});
