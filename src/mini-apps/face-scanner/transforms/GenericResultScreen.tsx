/*
 * Shows the outcome of a transform: the photo and the made picture side by side, the made picture
 * again in large, the print specs if there are any, and buttons to save, share, start again or
 * leave. A pressed picture puts its uri into one shared state, and the lightbox is open as long as
 * that state is not empty. Saving and sharing, with their busy flags, belong to the `transform`
 * passed in. Only the opened picture and a failed load are kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { UNKNOWN } from '@/base/numberFormatter';
import { goBack } from '@/base/routes/navigation';
import type { TextKey } from '@/base/texts/table';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Heading } from '@/elements/Heading';
import { Icon } from '@/elements/Icon';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import type { PassportPhotoSpecs } from '../api/types';
import { Disclaimer } from '../features/Disclaimer';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';
import { SaveShareActions } from '../generation/SaveShareActions';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { FaceSkinLightbox } from '../viewer/FaceSkinLightbox';
import type { TransformFeatureConfig } from './transformFeature';
import type { TransformState } from './useTransformState';

type SmallPictureProps = { uri: string; label: TextKey; onPress: (uri: string) => void };

/**
 * Hands its own `uri` back when pressed, so the parent can pass a state setter straight in as
 * `onPress`. The label is both the visible caption and the name for screen readers.
 */
const SmallPicture = ({ uri, label, onPress }: SmallPictureProps) => {
  const { i18n } = useI18n();
  return (
    <View style={styles.resultHalf}>
      <Pressable role="button" aria-label={i18n.t(label)} style={dimWhenPressed()} onPress={() => onPress(uri)}>
        <Picture source={uri} fallback={null} style={styles.resultImage} />
      </Pressable>
      <Text text={i18n.t(label)} size="sm" />
    </View>
  );
};

const Specs = ({ specs }: { specs: PassportPhotoSpecs }) => {
  const { t } = useI18n('face_skin_scanner');
  // Each missing side is replaced on its own: a width of 600 without a height still shows the 600,
  // with `UNKNOWN` in the place of the height. `??` replaces only null and undefined, so a 0 would
  // be shown as 0.
  const rows = [
    [t('passport_photo_specs_print_size'), specs.printSize],
    [t('passport_photo_specs_resolution'), `${specs.pixelWidth ?? UNKNOWN} × ${specs.pixelHeight ?? UNKNOWN} px`],
    [t('passport_photo_specs_background'), specs.background],
  ] as const;
  // The translated label is the React key of its row, so the three labels must differ from each
  // other in every language.
  return (
    <View style={styles.card}>
      <Heading text={t('passport_photo_specs')} size="base" />
      {rows.map(([label, value]) => (
        <View key={label} style={styles.spec}>
          <Text text={label} style={styles.specLabel} />
          <Text text={value} weight="medium" />
        </View>
      ))}
    </View>
  );
};

type Props = {
  config: TransformFeatureConfig;
  transform: TransformState;
  photo: string;
  /**
   * Never null here, because the caller shows this screen only once there is a made picture.
   */
  made: NonNullable<TransformState['made']>;
  startAgain: () => void;
};

/** The finished picture, beside the photo that it was made from. */
export const GenericResultScreen = ({ config, transform, photo, made, startAgain }: Props) => {
  const { i18n, t } = useI18n('face_skin_scanner');
  // The uri open in the lightbox; the empty string means closed. Closing must set it back to
  // empty, or pressing the same picture again would change nothing and the lightbox would stay
  // shut.
  const [viewed, setViewed] = useState('');
  // Set by the large picture alone when it fails to load. Nothing here sets it back, so the
  // message stays as long as this screen is mounted.
  const [isMissing, setMissing] = useState(false);
  const { choice, isSaving, isSharing, save, share } = transform;
  const { source, specs } = made;
  // Names the large picture for screen readers and fills the badge on it. The success line asks
  // for a label of its own, since the two can differ: for the bridal transform that one includes
  // the role.
  const style = config.formatStyleLabel(choice, i18n);
  return (
    <>
      <StepPage>
        <View style={styles.successBadge} role="status">
          <Icon name="checkmarkCircleFilled" size={24} color={colors.faceSkinScannerSuccessBadgeText} />
          <Text
            text={i18n.t(config.i18n.successBadge, { style: config.formatSuccessBadgeLabel(choice, i18n) })}
            size="lg"
            weight="semibold"
            style={styles.successText}
          />
        </View>
        <View style={[styles.card, styles.resultPair]}>
          <SmallPicture uri={photo} label={config.i18n.beforeLabel} onPress={setViewed} />
          <Icon name="arrowStrokeRight" color={colors.faceSkinScannerTextMuted} />
          <SmallPicture uri={source} label={config.i18n.afterLabel} onPress={setViewed} />
        </View>
        <Pressable
          role="button"
          aria-label={style}
          style={dimWhenPressed(styles.largeResult)}
          onPress={() => setViewed(source)}
        >
          <Picture source={source} fallback={null} style={StyleSheet.absoluteFill} onError={() => setMissing(true)} />
          {isMissing && <Text text={t('transform_error_load_failed')} textAlign="center" />}
          <View style={styles.styleBadge}>
            <Text text={style} weight="semibold" variant="light" />
          </View>
        </Pressable>
        {specs && <Specs specs={specs} />}
        <SaveShareActions isSaving={isSaving} isSharing={isSharing} onSave={save} onShare={share} />
        <StepButton text={i18n.t(config.i18n.tryAnother)} icon="refresh" onPress={startAgain} />
        <StepButton text={t('done')} variant="light_flat" onPress={goBack} />
        <Disclaimer text={i18n.t(config.i18n.resultDisclaimer)} />
      </StepPage>
      <FaceSkinLightbox
        visible={Boolean(viewed)}
        imageUrl={viewed}
        featureType={config.kind}
        onClose={() => setViewed('')}
      />
    </>
  );
};
