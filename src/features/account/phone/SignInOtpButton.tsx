import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';

type Props = {
  /** Until another code can be sent. */
  secondsLeft: number;
  isSending: boolean;
  disabled: boolean;
  onPress: () => unknown;
};

/** Sends a code, and says when the next one can be sent. */
export const SignInOtpButton = ({ secondsLeft, isSending, disabled, onPress }: Props) => {
  const { i18n } = useI18n();
  const isCounting = secondsLeft > 0;
  return (
    <Button
      text={isCounting ? i18n.t('buttons.send_again', { number: secondsLeft }) : i18n.t('buttons.send_otp')}
      variant={isCounting ? 'quinary' : 'secondary'}
      textSize="sm"
      fullWidth={false}
      loading={isSending}
      disabled={disabled || isSending || isCounting}
      onPress={onPress}
    />
  );
};
