import { StyleSheet, View } from 'react-native';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '@/elements/CircleIcon';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { IconButton } from '@/elements/IconButton';
import { moderateScale } from '@/elements/scaling';
import { SearchAndCartButtons } from '../SearchAndCartButtons';

/** The header over the package's pictures. */
export const ProductHeaderNavigation = ({ onPressShare }: { onPressShare?: () => void }) => {
  const { i18n } = useI18n();
  return (
    <HeaderNavigation backVariant="circled" onPressBack={goBack}>
      <View style={styles.actions}>
        <SearchAndCartButtons isOverPicture />
        <IconButton aria-label={i18n.t('buttons.share')} onPress={() => onPressShare?.()}>
          <CircleIcon name="resend" variant="glassDark" iconVariant="light" buttonSize={35} iconSize={20} />
        </IconButton>
      </View>
    </HeaderNavigation>
  );
};

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: moderateScale(12, 1) },
});
