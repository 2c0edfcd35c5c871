import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/base/texts/useI18n';
import { PermissionLocationModal } from '@/device/permissions/PermissionLocationModal';
import type { PermissionSwitchRef } from '@/device/permissions/PermissionSwitch';
import { haptics } from '@/elements/haptics';
import { FormError } from '@/elements/inputs/FormError';
import { useOneAtATime } from '@/elements/useOneAtATime';
import { reportError } from '@/platform/errorReports/reportError';
import { isSuggestion, type PlaceSuggestion, type QuizAnswer } from '../answers';
import { findCurrentPlace } from '../places/findCurrentPlace';
import { RisingView } from '../RisingView';
import { OptionCard } from './OptionCard';
import { PlaceSearch } from './PlaceSearch';

type Props = { answer: QuizAnswer | undefined; onAnswer: (answer: QuizAnswer) => void };

/** Asks where the clinic should be: near the phone, or near a place that the user searches for. */
export const LocationQuestion = ({ answer, onAnswer }: Props) => {
  const { i18n } = useI18n();
  const permission = useRef<PermissionSwitchRef>(null);
  const [mode, setMode] = useState<'here' | 'place'>();
  const [address, setAddress] = useState<string>();
  const [isUnknown, setUnknown] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const [text, setText] = useState('');
  const { run, isBusy } = useOneAtATime();
  /** Locating the phone takes a while. If the user has picked a place meanwhile, the result is ignored. */
  const choices = useRef(0);

  useEffect(
    () => () => {
      choices.current += 1;
    },
    [],
  );

  const locate = () =>
    run(async () => {
      choices.current += 1;
      const choice = choices.current;
      setUnknown(false);
      const found = await findCurrentPlace().catch(reportError);
      if (choice !== choices.current) return;
      if (found === 'forbidden') return permission.current?.open();
      if (!found) {
        haptics.error();
        return setUnknown(true);
      }
      setAddress(found.address);
      setMode('here');
      onAnswer(found);
    });

  const pick = (place: PlaceSuggestion) => {
    choices.current += 1;
    setUnknown(false);
    setMode('place');
    setSearching(false);
    onAnswer(place);
  };

  return (
    <View role="radiogroup" style={{ gap: 10 }}>
      <RisingView fades>
        <OptionCard
          label={i18n.t('inputs.use_current_location')}
          subtitle={address}
          isChosen={mode === 'here'}
          isBusy={isBusy}
          onPress={locate}
        />
      </RisingView>
      <RisingView fades index={1}>
        <OptionCard
          label={i18n.t('inputs.enter_your_location')}
          subtitle={mode === 'place' && isSuggestion(answer) ? answer.description : undefined}
          isChosen={mode === 'place'}
          onPress={() => setSearching(true)}
        />
      </RisingView>
      {isUnknown && <FormError errors={[i18n.t('texts.position_unknown')]} />}
      <PlaceSearch
        isOpen={isSearching}
        text={text}
        onChangeText={setText}
        onPick={pick}
        onClose={() => setSearching(false)}
      />
      <PermissionLocationModal ref={permission} onRefetch={locate} />
    </View>
  );
};
