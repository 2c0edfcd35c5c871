import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { dimWhenPressed } from '@/elements/dimWhenPressed';
import { Icon } from '@/elements/Icon';
import { LinearGradient } from '@/elements/LinearGradient';
import { Loader } from '@/elements/Loader';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { disc } from '@/elements/shapes';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { Modal } from '@/elements/windows/Modal';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';
import { HairDryers } from './HairDryers';
import { ReviewsCarousel } from './ReviewsCarousel';
import { useWhiteNoise } from './useWhiteNoise';

type Props = { visible: boolean; onClose: () => void };

/** Plays the sound of a hair dryer. */
export const WhiteNoiseModal = ({ visible, onClose }: Props) => {
  const { i18n, t } = useI18n('baby_cry_analyzer');
  const isInFront = useIsInFront();
  const { isPlaying, isLoading, handlePlayPause } = useWhiteNoise(visible && isInFront);
  useEffect(() => {
    if (visible) trackBabyCryAnalyzer.whiteNoiseModalView();
  }, [visible]);

  return (
    <Modal
      visible={visible}
      title={t('white_noise.modal_title')}
      description={t('white_noise.modal_subtitle')}
      modalControls={{ modalOptionsContainerStyle: styles.sheet }}
      onRequestClose={onClose}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.player}>
          <HairDryers isShown={visible} />
          {isLoading ? (
            <Loader size="large" />
          ) : (
            <Pressable
              role="button"
              aria-label={t(`white_noise.${isPlaying ? 'pause' : 'play'}`)}
              style={dimWhenPressed()}
              onPress={handlePlayPause}
            >
              <LinearGradient
                colors={[colors.gradientCategoryTagsErrorStart, colors.gradientCategoryTagsErrorEnd]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 1 }}
                style={styles.button}
              >
                <Icon name={isPlaying ? 'pause' : 'play'} size={40} variant="light" style={!isPlaying && styles.play} />
              </LinearGradient>
            </Pressable>
          )}
        </View>
        <ReviewsCarousel key={i18n.locale} reviews={t('white_noise.reviews')} />
        <Text
          text={t('white_noise.disclaimer')}
          size="xxss"
          variant="secondary"
          textAlign="center"
          style={styles.inset}
        />
      </ScrollView>
    </Modal>
  );
};

const styles = StyleSheet.create({
  sheet: { maxHeight: '85%' },
  content: { gap: 16, paddingVertical: 16 },
  inset: { marginHorizontal: 16 },
  player: {
    height: moderateScale(160),
    marginHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.borderDefault,
    backgroundColor: colors.fillSecondary,
  },
  button: { ...disc(moderateScale(80)), borderWidth: moderateScale(3), borderColor: colors.fillLight },
  play: { marginLeft: 4 },
});
