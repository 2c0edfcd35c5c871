import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '../Button';
import { Text } from '../Text';

type Props = { isBusy: boolean; onRetry: () => void };

const RetryFoot = ({ isBusy, onRetry }: Props) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.foot}>
      <Text text={i18n.t('texts.something_went_wrong')} variant="secondary" textAlign="center" />
      <Button
        text={i18n.t('buttons.retry_loading')}
        fullWidth={false}
        loading={isBusy}
        disabled={isBusy}
        style={styles.button}
        onPress={onRetry}
      />
    </View>
  );
};

type More = { isRefetching?: boolean; onRetryNext?: () => void; onEndReachedThreshold?: number };

/**
 * The end of an infinite `FlatList`. If a page failed, reaching the very end retries once, after that the user has to. The
 * footer keeps its height meanwhile: a list that changes its length would retry again.
 */
export const listFooterProps = ({ isRefetching = false, onRetryNext, onEndReachedThreshold }: More) =>
  onRetryNext
    ? {
        onEndReachedThreshold: 0,
        ListFooterComponent: <RetryFoot isBusy={isRefetching} onRetry={onRetryNext} />,
      }
    : { onEndReachedThreshold, ListFooterComponent: null };

const styles = StyleSheet.create({
  foot: { alignItems: 'center', gap: 10, paddingVertical: 20, paddingHorizontal: 16 },
  button: { minWidth: 130 },
});
