import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Loader } from '@/elements/Loader';
import { moderateScale } from '@/elements/scaling';
import { Text } from '@/elements/Text';
import { CardWindow } from '@/elements/windows/CardWindow';
import { ListeningPicture } from './drawings/ListeningPicture';

/** The user can't close this window. It stays until the analysis ends. */
export const AnalyzingModal = ({ visible }: { visible: boolean }) => {
  const { t } = useI18n('baby_cry_analyzer');
  return (
    <CardWindow visible={visible}>
      <ListeningPicture size={moderateScale(180)} />
      <Heading text={t('analyzing_title')} weight="bold" textAlign="center" />
      <Loader size="large" />
      <Text text={t('analyzing_subtitle')} variant="secondary" textAlign="center" />
    </CardWindow>
  );
};
