import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';
import { CaptureButtons } from '../generation/CaptureButtons';
import { Example } from '../generation/Example';
import { Guide } from '../generation/Guide';
import { StepPage } from '../generation/StepPage';
import type { PhotoSource } from '../generation/useFacePhotos';
import type { TransformExample, TransformFeatureConfig, TransformOption } from './transformFeature';

type ExampleRowProps = { example: TransformExample; labels: TransformFeatureConfig['i18n'] };

const ExampleRow = ({ example, labels }: ExampleRowProps) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.exampleRow}>
      <Example isLarge file={example.before} label={i18n.t(example.beforeLabelKey ?? labels.exampleLabel)} />
      <Icon name="arrowStrokeRight" color={colors.faceSkinScannerTextMuted} />
      <Example isLarge file={example.after} label={i18n.t(example.afterLabelKey ?? labels.afterLabel)} />
    </View>
  );
};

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

type Props = { config: TransformFeatureConfig; onAddPhoto: (source: PhotoSource) => void };

/** Explains the transform, and asks for a photo. */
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
