import { StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { LightTheme } from '@/elements/theme';
import { Window } from '@/elements/Window';
import { AttachmentPicture } from '../sheet/AttachmentPicture';

type Props = { visible: boolean; picture?: string; onClose: () => void };

/** While the room for a report is made ready. */
export const ReadingModal = ({ visible, picture, onClose }: Props) => {
  const { i18n } = useI18n();
  return (
    <Window visible={visible} onClose={onClose} animation="fade" style={styles.page}>
      <View style={styles.card}>
        {picture ? <Picture source={picture} style={StyleSheet.absoluteFill} /> : <AttachmentPicture source="file" />}
      </View>
      <Loader size="large" color={LightTheme.colors.fillLight} />
      <Text
        text={i18n.t('texts.reading_tests_results')}
        size="xl"
        weight="semibold"
        variant="light"
        textAlign="center"
        role="heading"
      />
      <Text text={i18n.t('texts.reading_tests_results_description')} variant="light" textAlign="center" />
    </Window>
  );
};

const { glassDark, fillLight } = LightTheme.colors;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32, backgroundColor: glassDark },
  card: {
    width: 210,
    height: 210,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: fillLight,
  },
});
