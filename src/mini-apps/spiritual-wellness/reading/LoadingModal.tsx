import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { CardWindow } from '@/elements/windows/CardWindow';
import { SearchingStars } from './SearchingStars';

/** Covers the page while a reading is generated. The user can't close it. */
export const LoadingModal = ({ visible }: { visible: boolean }) => {
  const { t } = useI18n('spiritual_wellness');
  return (
    <CardWindow visible={visible}>
      <View style={styles.box} role="alert" aria-busy>
        <SearchingStars size={moderateScale(120)} />
        <Text text={t('tarot.generating.title')} size="lg" weight="semibold" textAlign="center" />
        <Text text={t('tarot.generating.message')} size="sm" variant="secondary" textAlign="center" />
      </View>
    </CardWindow>
  );
};

const styles = StyleSheet.create({ box: { alignItems: 'center', gap: 12 } });
