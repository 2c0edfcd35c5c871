import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { toClinicTime } from '@/api/orders/parseMarketplaceTime';
import { type ReservationTimeSlot, slotsOn } from '@/api/orders/slots';
import { DEVICE_WIDTH } from '@/base/config';
import { useI18n } from '@/base/texts/useI18n';
import { nextHour, useNow } from '@/base/time/useNow';
import { Icon } from '@/elements/Icon';
import { IconButton } from '@/elements/IconButton';
import { RadioButton } from '@/elements/inputs/RadioButton';
import { RadioButtons } from '@/elements/inputs/RadioButtons';
import { ProgressStepSeparator } from '@/elements/progress/ProgressStepSeparator';
import { Text } from '@/elements/Text';
import { colors } from '@/elements/theme';
import { formatPreferredDay, slotTexts } from './formatPreferredDates';
import type { PreferredDates } from './preferredDates';

/** The sheet's horizontal padding. */
const INSET = 12;

type Props = { name: 'start_date' | 'end_date'; title: string; defaultSlot: ReservationTimeSlot };

/** One of the two preferred days, with its time slots. */
export const PreferredDateField = ({ name, title, defaultSlot }: Props) => {
  const { i18n } = useI18n();
  const now = toClinicTime(useNow(nextHour));
  const { control, setValue, clearErrors, formState } = useFormContext<PreferredDates>();
  const [day, slot] = useWatch({ control, name: [name, `${name}_time`] });

  const clear = () => {
    setValue(name, '');
    setValue(`${name}_time`, defaultSlot);
  };
  const choose = (chosen: ReservationTimeSlot) => {
    setValue(`${name}_time`, chosen);
    clearErrors(name);
  };

  return (
    <View style={styles.preference}>
      <ProgressStepSeparator width={DEVICE_WIDTH - 2 * INSET} />
      <View style={styles.row}>
        <Text text={title} weight="semibold" style={styles.title} />
        {day && (
          <View style={styles.day}>
            <Text text={formatPreferredDay(day, i18n)} weight="medium" variant="brand" />
            <IconButton aria-label={`${i18n.t('buttons.clear')} ${formatPreferredDay(day, i18n)}`} onPress={clear}>
              <Icon name="close" size={10} variant="brand" />
            </IconButton>
          </View>
        )}
      </View>
      {day ? (
        <RadioButtons style={styles.slots}>
          {slotsOn(day, now).map((offered) => (
            <RadioButton
              key={offered}
              {...slotTexts(offered, i18n)}
              textSize="base"
              checked={offered === slot}
              disabled={formState.isSubmitting}
              style={styles.slot}
              frameStyle={styles.frame}
              onChange={() => choose(offered)}
            />
          ))}
        </RadioButtons>
      ) : (
        <Text text={i18n.t('inputs.select_date_above')} variant="secondary" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  preference: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 30 },
  title: { flex: 1 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: colors.fillSecondary,
  },
  slots: { flexWrap: 'wrap' },
  slot: { flexBasis: '47%', flexGrow: 1 },
  frame: { height: 60 },
});
