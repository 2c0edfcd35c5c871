import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import { Icon } from '@/elements/Icon';

/** Opens the recorder. */
export const VoiceButton = ({ disabled, onPress }: { disabled: boolean; onPress: () => void }) => {
  const { t } = useI18n('period_tracker');
  return (
    <Button
      text={t('add_log.add_voice_message')}
      variant="light_flat"
      size="lg"
      disabled={disabled}
      before={<Icon name="mic" size={18} />}
      onPress={onPress}
    />
  );
};
