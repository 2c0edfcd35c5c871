import { useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { ScreenshotShareModal, type SharedCard } from '@/device/capture/ScreenshotShareModal';
import { Button } from '@/elements/Button';
import { Sample } from '../Sample';

const PICTURE = '/pictures/th/splash/1.svg';

const Card = ({ name, ...card }: Partial<SharedCard> & { name: string }) => {
  const [isOpen, setOpen] = useState(false);
  return (
    <Sample name={name}>
      <Button text="Share" onPress={() => setOpen(true)} />
      <ScreenshotShareModal
        visible={isOpen}
        image={PICTURE}
        name={name}
        screenName="kit"
        showPageToast={() => {}}
        onClose={() => setOpen(false)}
        {...card}
      />
    </Sample>
  );
};

/** The cards that the app offers to share after a screenshot. */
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
