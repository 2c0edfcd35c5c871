import { Keyboard } from 'react-native';
import { PHONE_COUNTRY_OPTIONS } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { ButtonFilterCheckbox } from '@/elements/inputs/ButtonFilterCheckbox';
import { PlainList } from '@/elements/lists/PlainList';
import { useBottomPadding } from '@/elements/useBottomPadding';
import { ModalHeader } from '@/elements/windows/ModalHeader';

type Props = { country: string; onChoose: (country: string) => void; onClose: () => void };

export const ChooseCountryTab = ({ country, onChoose, onClose }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  return (
    <>
      <ModalHeader title={i18n.t('texts.choose_country')} variant="secondary" onPressClose={onClose} />
      <PlainList
        data={PHONE_COUNTRY_OPTIONS}
        keyExtractor={({ value }) => value}
        renderItem={({ item: { label, value } }) => (
          <ButtonFilterCheckbox text={label} checked={value === country} onPress={() => onChoose(value)} />
        )}
        onScrollBeginDrag={Keyboard.dismiss}
        contentContainerStyle={padding}
      />
    </>
  );
};
