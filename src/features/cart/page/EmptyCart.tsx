import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { CartPicture } from '@/elements/pictures/CartPicture';
import { Text } from '@/elements/Text';

export const EmptyCart = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.column}>
      <CartPicture />
      <Text text={i18n.t('texts.not_items_yet')} size="xxl" weight="semibold" />
      <Text text={i18n.t('texts.continue_shopping')} size="lg" variant="secondary" />
      <Button
        text={i18n.t('buttons.explore_items')}
        size="lg"
        fullWidth={false}
        style={styles.button}
        onPress={onPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  button: { minWidth: 162, marginTop: 8 },
});
