import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useI18n } from '@/base/texts/useI18n';
import { SubmitButton } from '@/elements/inputs/SubmitButton';
import { sheetStyles } from '../sheetStyles';

type Props = {
  /** Nothing can be booked before a branch is chosen. */
  hasBranch: boolean;
  /** The booking was sent, and its result is loading. */
  isSent?: boolean;
  onPress: () => void;
};

/** The submit button below a booking form. */
export const BookingBar = ({ hasBranch, isSent = false, onPress }: Props) => {
  const { i18n } = useI18n();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[sheetStyles.footer, { paddingBottom: bottom + 10 }]}>
      <SubmitButton
        text={i18n.t('buttons.reserve_now')}
        variant={hasBranch ? 'brand' : 'quinary'}
        disabled={!hasBranch || isSent}
        loading={isSent}
        onPress={onPress}
      />
    </View>
  );
};
