import { View } from 'react-native';
import { DEVICE_HEIGHT } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { Button } from '@/elements/Button';
import '../texts';

export const GuestBox = ({ onPress }: { onPress: () => void }) => {
  const { i18n } = useI18n();
  return (
    <View style={{ height: DEVICE_HEIGHT * 0.7, alignItems: 'center', justifyContent: 'center' }}>
      <Button
        text={i18n.t('buttons.sign_in')}
        size="lg"
        fullWidth={false}
        style={{ minWidth: 162 }}
        onPress={onPress}
      />
    </View>
  );
};
