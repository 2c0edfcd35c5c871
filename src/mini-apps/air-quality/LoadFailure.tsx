/*
 * Fills the page with an error icon, a title, an optional text and a button to try again. The
 * caller decides what a retry does.
 */
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { useOneAtATime } from '@/elements/useOneAtATime';

/**
 * The retry may return a promise or nothing, as its result isn't used here.
 */
type Props = { title: string; text?: string; onRetry: () => unknown };

export const LoadFailure = ({ title, text, onRetry }: Props) => {
  const { t } = useI18n('aqi');
  // The button is disabled and shows a spinner while a retry is running, so impatient presses
  // don't start several requests.
  const { run, isBusy } = useOneAtATime();
  return (
    <View style={styles.page}>
      <Icon name="closeCircle" size={48} variant="error" />
      <Heading text={title} textAlign="center" />
      <Text text={text} variant="secondary" textAlign="center" />
      <Button
        text={t('try_again')}
        size="lg"
        fullWidth={false}
        loading={isBusy}
        disabled={isBusy}
        style={styles.button}
        onPress={() => run(onRetry)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  button: { minWidth: 162, marginTop: 8 },
});
