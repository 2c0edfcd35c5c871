import { useEffect, useState } from 'react';
import { useI18n } from '@/app/texts/useI18n';
import { Button } from '@/elements/Button';
import '../texts';

const PAUSE = 60;

type Props = {
  disabled: boolean;
  /** False: there was nothing to send to. */
  onPress: () => boolean;
};

/** Sends a code, and another one after a minute at the earliest. */
export const SignInOtpButton = ({ disabled, onPress }: Props) => {
  const { i18n } = useI18n();
  const [left, setLeft] = useState(0);

  useEffect(() => {
    if (left === 0) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return (
    <Button
      text={left > 0 ? i18n.t('buttons.send_again', { number: left }) : i18n.t('buttons.send_otp')}
      variant="secondary"
      textSize="sm"
      fullWidth={false}
      disabled={disabled || left > 0}
      onPress={() => {
        if (onPress()) setLeft(PAUSE);
      }}
    />
  );
};
