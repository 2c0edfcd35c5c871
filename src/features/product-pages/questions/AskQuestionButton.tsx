import { Pressable, StyleSheet } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { useProductThemeVariant } from '@/catalogue/product/productTheme';
import { CircleIcon } from '@/elements/CircleIcon';
import { Text } from '@/elements/Text';

export const AskQuestionButton = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  const { textBrandVariant, iconVariant } = useProductThemeVariant();
  return (
    <Pressable role="button" hitSlop={10} style={styles.link} onPress={onPress}>
      <Text text={i18n.t('texts.ask_question')} variant={textBrandVariant} />
      <CircleIcon name="arrowStrokeRight" variant="secondary" buttonSize={16} iconVariant={iconVariant} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6 },
});
