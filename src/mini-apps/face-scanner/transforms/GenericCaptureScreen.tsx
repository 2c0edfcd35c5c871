import { View } from 'react-native';
import { FACE_SKIN_SCANNER_IMAGE_BASE_URL } from '@/base/config';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';
import { CaptureButtons } from '../generation/CaptureButtons';
import { Guide } from '../generation/Guide';
import { StepPage } from '../generation/StepPage';
import type { PhotoSource } from '../generation/useFacePhotos';
import type { TransformExample, TransformFeature, TransformOption } from './transformFeature';

type ExamplePictureProps = { file: string; label: TextKey };

const ExamplePicture = ({ file, label }: ExamplePictureProps) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.example}>
      <Picture source={`${FACE_SKIN_SCANNER_IMAGE_BASE_URL}/${file}`} style={styles.exampleImage} />
      <Text text={i18n.t(label)} size="sm" textAlign="center" />
    </View>
  );
};

type ExampleRowProps = { example: TransformExample; labels: TransformFeature['i18n'] };

const ExampleRow = ({ example, labels }: ExampleRowProps) => (
  <View style={styles.exampleRow}>
    <ExamplePicture file={example.before} label={example.beforeLabel ?? labels.exampleLabel} />
    <Icon name="arrowStrokeRight" size={20} color={colors.faceSkinScannerTextMuted} />
    <ExamplePicture file={example.after} label={example.afterLabel ?? labels.afterLabel} />
  </View>
);

const SupportedDocuments = ({ options }: { options: readonly TransformOption[] }) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  return (
    <View style={styles.card}>
      <Heading text={t('passport_supported_documents')} style={styles.cardTitle} size="base" />
      <View style={styles.documents}>
        {options.map(({ value, emoji, labelKey }) => (
          <View key={value} style={styles.document}>
            <Text text={emoji} size="sm" aria-hidden />
            <Text text={i18n.t(labelKey)} size="sm" />
          </View>
        ))}
      </View>
    </View>
  );
};

type Props = { config: TransformFeature; onAddPhoto: (source: PhotoSource) => void };

/** What the transform does, and the way to the photo that it needs. */
export const GenericCaptureScreen = ({ config, onAddPhoto }: Props) => {
  const { i18n } = useI18n();
  const { exampleImages, options, showSupportedDocuments } = config;
  return (
    <StepPage>
      <Guide title={i18n.t(config.i18n.screenTitle)} text={i18n.t(config.i18n.screenSubtitle)}>
        {exampleImages.map((example) => (
          <ExampleRow key={example.after} example={example} labels={config.i18n} />
        ))}
      </Guide>
      {showSupportedDocuments && <SupportedDocuments options={options} />}
      <CaptureButtons onPress={onAddPhoto} />
      <Disclaimer text={i18n.t(config.i18n.disclaimer)} />
    </StepPage>
  );
};
