import { useRef } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { ScreenshotShareModal, type ScreenshotShareModalRef } from '@/device/capture/ScreenshotShareModal';
import type { ScreenshotSheetProps } from '@/device/capture/ScreenshotSheet';
import { Button } from '@/elements/Button';
import { Sample } from '../Sample';

const PICTURE = '/pictures/th/splash/1.svg';

const Card = ({ name, ...card }: Partial<ScreenshotSheetProps> & { name: string }) => {
  const sheet = useRef<ScreenshotShareModalRef>(null);
  return (
    <Sample name={name}>
      <Button text="Share" onPress={() => sheet.current?.open()} />
      <ScreenshotShareModal ref={sheet} image={PICTURE} name={name} screenName="kit" {...card} />
    </Sample>
  );
};

/** The cards that screenshots become. */
export const CaptureSection = () => {
  const { i18n } = useI18n();
  return (
    <>
      <Card name="ecommerce" variant="ecommerce" url="https://shop.example/packages/1" />
      <Card name="general" title={i18n.t('texts.share_general_promo_text')} />
      <Card
        name="mini_app"
        variant="mini_app"
        code="period_tracker"
        title={i18n.t('texts.share_period_tracker_promo_text')}
      />
      <Card name="no picture" image="" />
    </>
  );
};
