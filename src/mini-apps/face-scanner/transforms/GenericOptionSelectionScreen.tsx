/*
 * Puts the second step of a transform on one page: the photo, the control with the options, a
 * button that starts the generation and a link to begin again with another photo. It holds no
 * state of its own. The choice, the way to change it, the start and the loading flag come from
 * `transform`, while the words and the options come from `config`.
 */
import { Pressable } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Picture } from '@/elements/Picture';
import { Text } from '@/elements/Text';
import { sharedTransformStyles as styles } from '../features/sharedTransformStyles';
import { StepButton } from '../generation/StepButton';
import { StepPage } from '../generation/StepPage';
import { OptionControl } from './OptionControl';
import type { TransformFeatureConfig } from './transformFeature';
import type { TransformState } from './useTransformState';

type Props = { config: TransformFeatureConfig; transform: TransformState; photo: string; startAgain: () => void };

/** Shows the photo, and lets the user choose an option. */
export const GenericOptionSelectionScreen = ({ config, transform, photo, startAgain }: Props) => {
  // Keys from the config name their section themselves, so they go through `i18n.t`; `t` is bound
  // to this section and takes the short key.
  const { i18n, t } = useI18n('face_skin_scanner');
  return (
    <StepPage>
      <Picture source={photo} fallback={null} style={styles.preview} />
      <OptionControl config={config} choice={transform.choice} choose={transform.choose} />
      <StepButton
        text={i18n.t(config.i18n.generateButton)}
        icon="sparklesFilled"
        iconSize={22}
        loading={transform.generation.isAsking}
        onPress={transform.start}
      />
      <Pressable role="button" style={dimWhenPressed()} onPress={startAgain}>
        <Text text={t('choose_different_photo')} variant="secondary" textAlign="center" />
      </Pressable>
    </StepPage>
  );
};
