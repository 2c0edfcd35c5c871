import { StyleSheet, View } from 'react-native';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useScreenEvent } from '@/base/analytics/useScreenEvent';
import { goBack } from '@/base/routes/navigation';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { SafeAreaViewFixed } from '@/elements/SafeAreaViewFixed';
import { ModalHeader } from '@/elements/windows/ModalHeader';

export const ComingSoonModalScreen = () => {
  const { i18n } = useI18n();
  useScreenEvent('coming_soon');
  useOneSignalPageValueTrigger('coming_soon');

  return (
    <SafeAreaViewFixed edges={['top', 'bottom']} style={styles.screen}>
      <ModalHeader title="" onPressClose={goBack} />
      <View style={styles.message}>
        <Heading text={i18n.t('texts.coming_soon')} size="xxxl" weight="bold" textAlign="center" />
      </View>
      <View style={styles.footer}>
        <Button text={i18n.t('buttons.ok')} onPress={goBack} />
      </View>
    </SafeAreaViewFixed>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  message: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
