import { useState } from 'react';
import { Pressable } from 'react-native';
import { dialCodeOf } from '@/api/users/phoneNumbers';
import { useI18n } from '@/base/texts/useI18n';
import { CircleIcon } from '../../CircleIcon';
import { HitSlop } from '../../HitSlop';
import { Text } from '../../Text';

/** Few users need another country: the choice appears only after this many taps. */
const TAPS = 10;

type Props = { country: string; disabled?: boolean; onPressChoose: () => void };

/** The country's dial code before a phone number. */
export const DialCode = ({ country, disabled, onPressChoose }: Props) => {
  const { i18n } = useI18n();
  const [taps, setTaps] = useState(0);
  const isUnlocked = taps >= TAPS;
  return (
    <Pressable
      role={isUnlocked ? 'button' : undefined}
      aria-label={isUnlocked ? i18n.t('texts.choose_country') : undefined}
      tabIndex={isUnlocked ? 0 : -1}
      disabled={disabled}
      style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}
      onPress={() => {
        if (isUnlocked) onPressChoose();
        else setTaps((count) => count + 1);
      }}
    >
      <HitSlop />
      <Text text={`+${dialCodeOf(country)}`} size="lg" weight="medium" />
      {isUnlocked && <CircleIcon name="arrowStrokeBottom" iconSize={9} />}
    </Pressable>
  );
};
