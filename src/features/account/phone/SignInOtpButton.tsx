import { useEffect, useState } from 'react';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { useVisit } from '@/elements/visit/Place';

const PAUSE = 60;

const secondsTo = (end: number) => Math.max(0, Math.round((end - Date.now()) / 1000));

type Props = {
  disabled: boolean;
  /** False: there was nothing to send to. */
  onPress: () => boolean;
};

/** Sends a code, and another one after a minute at the earliest. */
export const SignInOtpButton = ({ disabled, onPress }: Props) => {
  const { i18n } = useI18n();
  // People leave the app to read their messages, and its timers rest meanwhile.
  const end = useVisit().keep('next code', () => ({ current: 0 }));
  const [left, setLeft] = useState(() => secondsTo(end.current));
  const isCounting = left > 0;

  useEffect(() => {
    if (!isCounting) return;
    const timer = setInterval(() => setLeft(secondsTo(end.current)), 1000);
    return () => clearInterval(timer);
  }, [isCounting]);

  const press = () => {
    if (secondsTo(end.current) > 0 || !onPress()) return;
    end.current = Date.now() + PAUSE * 1000;
    setLeft(PAUSE);
  };

  return (
    <Button
      text={isCounting ? i18n.t('buttons.send_again', { number: left }) : i18n.t('buttons.send_otp')}
      variant={isCounting ? 'quinary' : 'secondary'}
      textSize="sm"
      fullWidth={false}
      disabled={disabled || isCounting}
      onPress={press}
    />
  );
};
