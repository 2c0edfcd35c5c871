import { StyleSheet, View } from 'react-native';
import { canGoBack, goBack } from '@/base/routes/moves';
import { useI18n } from '@/base/texts/useI18n';
import { HeaderNavigation } from '@/elements/HeaderNavigation';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { Text } from '@/elements/Text';

/** Holds the place of a feature that is still to come. */
export const ComingSoonScreen = () => {
  const { i18n } = useI18n();
  return (
    <SafeAreaViewFixed style={styles.screen}>
      {canGoBack() && <HeaderNavigation onPressBack={goBack} />}
      <View style={styles.message}>
        <Text text={i18n.t('texts.coming_soon')} size="xxl" weight="semibold" role="heading" />
      </View>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
