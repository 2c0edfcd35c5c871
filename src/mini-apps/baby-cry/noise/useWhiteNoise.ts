import { useEffect, useEffectEvent } from 'react';
import { TAVORO_CDN_URL } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { usePlayer } from '@/device/sound/usePlayer';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { useShowError } from '@/elements/useShowError';
import { reportError } from '@/platform/errorReports/reportError';
import { trackBabyCryAnalyzer } from '../trackBabyCryAnalyzer';

const WHITE_NOISE_AUDIO_URL = `${TAVORO_CDN_URL}/baby-cry-analyzer-mini-app/white_noise_60min_stereo.m4a`;

/** Plays white noise in a loop while its sheet is open, even if the phone's screen is off. */
export const useWhiteNoise = (isOpen: boolean) => {
  const { t } = useI18n('baby_cry_analyzer');
  const showError = useShowError();
  const { run, isBusy } = useOneAtATime();
  const { isPlaying, play, pause, seek } = usePlayer(WHITE_NOISE_AUDIO_URL, {
    loop: true,
    lockScreenTitle: t('white_noise.modal_title'),
  });

  const start = async () => {
    trackBabyCryAnalyzer.whiteNoiseModalPlayButtonClick();
    try {
      await play();
    } catch (error) {
      showError(error, t('white_noise.audio_error'), t('white_noise.audio_error_message'));
    }
  };

  const stop = useEffectEvent(() => {
    pause();
    seek(0).catch(reportError);
  });
  useEffect(() => {
    // Depends on `isPlaying`, as the sound may start only after the sheet was closed.
    if (!isOpen) stop();
  }, [isOpen, isPlaying]);

  return {
    isPlaying,
    isLoading: isBusy,
    handlePlayPause: () => {
      if (!isPlaying) return run(start);
      trackBabyCryAnalyzer.whiteNoiseModalPauseButtonClick();
      pause();
    },
  };
};
