import { useI18n } from '@/base/texts/useI18n';
import { Loader } from '@/elements/Loader';
import { CardWindow } from '@/elements/modal/CardWindow';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { ListeningPicture } from './drawings/ListeningPicture';

type Props = {
  visible: boolean;
  /** The person wants it closed, but it stays until the analysis ends. */
  onClose: () => void;
};

export const AnalyzingModal = ({ visible, onClose }: Props) => {
  const { i18n } = useI18n();
  return (
    <CardWindow visible={visible} onClose={onClose}>
      <ListeningPicture size={moderateScale(180)} />
      <Text
        text={i18n.t('baby_cry_analyzer.analyzing_title')}
        size="xl"
        weight="bold"
        textAlign="center"
        role="heading"
      />
      <Loader size="large" />
      <Text text={i18n.t('baby_cry_analyzer.analyzing_subtitle')} variant="secondary" textAlign="center" />
    </CardWindow>
  );
};
