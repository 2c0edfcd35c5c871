import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { LinearGradient } from '@/elements/LinearGradient';
import { Text } from '@/elements/Text';
import { hideLaunchScreen } from '@/platform/launchScreen/launchScreen';
import { openStorePage } from './openStorePage';

type Props = { reason: 'maintenance' | 'update_required' };

/** Replaces the whole app, outside its theme and navigation. So it has its own colours. */
export const MaintenanceScreen = ({ reason }: Props) => {
  const { i18n } = useI18n();

  useEffect(() => {
    hideLaunchScreen();
  }, []);

  const isUpdate = reason === 'update_required';
  return (
    <View style={styles.screen}>
      <View style={styles.message}>
        <Heading
          text={i18n.t(isUpdate ? 'texts.maintenance_update_title' : 'texts.maintenance_title')}
          size="xxxl"
          weight="bold"
          style={styles.title}
        />
        <Text
          text={i18n.t(isUpdate ? 'texts.maintenance_update_description' : 'texts.maintenance_description')}
          size="lg"
          style={styles.description}
        />
      </View>
      {isUpdate && (
        <Pressable role="button" style={styles.button} onPress={openStorePage}>
          <LinearGradient colors={['#51C7FE', '#338BFF']} start={START} end={END} style={StyleSheet.absoluteFill} />
          <Text text={i18n.t('buttons.update_now')} size="lg" weight="medium" variant="light" textAlign="center" />
        </Pressable>
      )}
    </View>
  );
};

const START = { x: 0, y: 0.5 };
const END = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F5F8FA', paddingHorizontal: 24, paddingVertical: 32 },
  message: { flex: 1, justifyContent: 'center', gap: 16 },
  title: { color: '#16191A' },
  description: { color: '#879399' },
  button: { minHeight: 48, borderRadius: 50, overflow: 'hidden', justifyContent: 'center' },
});
