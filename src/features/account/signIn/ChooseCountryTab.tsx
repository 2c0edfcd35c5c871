import { FlatList, Keyboard } from 'react-native';
import { PHONE_COUNTRY_LIST } from '@/api/users/phoneNumbers';
import { useI18n } from '@/app/texts/useI18n';
import { ButtonFilterCheckbox } from '@/elements/ButtonFilterCheckbox';
import { ModalHeader } from '@/elements/ModalHeader';
import { useBottomPadding } from '@/elements/useBottomPadding';
import '../texts';

type Props = { country: string; onChoose: (country: string) => void; onClose: () => void };

export const ChooseCountryTab = ({ country, onChoose, onClose }: Props) => {
  const { i18n } = useI18n();
  const padding = useBottomPadding();
  return (
    <>
      <ModalHeader title={i18n.t('texts.choose_country')} variant="secondary" onPressClose={onClose} />
      <FlatList
        data={PHONE_COUNTRY_LIST}
        keyExtractor={({ iso2 }) => iso2}
        renderItem={({ item: { name, dialCode, iso2 } }) => (
          <ButtonFilterCheckbox
            text={`${name} (+${dialCode})`}
            checked={iso2 === country}
            onPress={() => onChoose(iso2)}
          />
        )}
        keyboardShouldPersistTaps="handled"
        onScrollBeginDrag={Keyboard.dismiss}
        contentContainerStyle={padding}
      />
    </>
  );
};
