import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { ScrollView } from '@/elements/ScrollView';
import { Text } from '@/elements/Text';
import { MealSummary } from '../MealSummary';

type Props = ComponentProps<typeof MealSummary> & {
  isSaving: boolean;
  onPressUpdate: () => void;
  onPressAdd: () => void;
};

/** Shows the recognised meal. The user can log it, or correct it first. */
export const CalorieTrackerPreview = ({ isSaving, onPressUpdate, onPressAdd, ...meal }: Props) => {
  const { t } = useI18n('calories');
  return (
    <>
      <ScrollView style={styles.scroll}>
        <MealSummary {...meal} energySize="xxl" />
        <Text text={t('want_to_refine')} size="xs" variant="secondary" textAlign="center" style={styles.hint} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button
          text={t('update_details')}
          variant="light_gray"
          size="lg"
          disabled={isSaving}
          style={styles.button}
          onPress={onPressUpdate}
        />
        <Button
          text={t(isSaving ? 'adding' : 'add_to_log')}
          size="lg"
          disabled={isSaving}
          loading={isSaving}
          style={styles.button}
          onPress={onPressAdd}
        />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  scroll: { flexShrink: 1 },
  hint: { padding: 16, paddingBottom: 4 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  button: { flex: 1 },
});
