import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { AssistantFace } from '@/entries/drawings/AssistantFace';

/** Explains above the form why the data is needed. */
export const PurposeNote = () => {
  const { i18n } = useI18n();
  return (
    <View style={styles.row}>
      <AssistantFace size={moderateScale(52)} />
      <View style={styles.bubble}>
        <View style={styles.tail} />
        <Text text={i18n.t('texts.personal_purchase_information_description')} size="sm" />
      </View>
    </View>
  );
};

const TAIL = 7;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  bubble: { flex: 1, justifyContent: 'center', padding: 12, borderRadius: 14, backgroundColor: colors.fillLight },
  tail: {
    position: 'absolute',
    left: -TAIL,
    borderTopWidth: TAIL,
    borderBottomWidth: TAIL,
    borderRightWidth: TAIL,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: colors.fillLight,
  },
});
