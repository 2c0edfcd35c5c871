import { set } from 'date-fns/set';
import { useI18n } from '@/base/texts/useI18n';
import { WheelColumn } from './WheelColumn';
import { Wheels } from './Wheels';
import { range } from './wheelDays';

const twoDigits = (value: number) => ({ value, label: String(value).padStart(2, '0') });
const HOURS = range(0, 23).map(twoDigits);
const MINUTES = range(0, 59).map(twoDigits);

/** Chooses a time of day, from 00:00 to 23:59. */
export const TimeWheels = ({ date, onChange }: { date: Date; onChange: (date: Date) => void }) => {
  const { i18n } = useI18n();
  return (
    <Wheels>
      <WheelColumn
        label={i18n.t('inputs.hour')}
        options={HOURS}
        value={date.getHours()}
        onChange={(hours) => onChange(set(date, { hours }))}
      />
      <WheelColumn
        label={i18n.t('inputs.minute')}
        options={MINUTES}
        value={date.getMinutes()}
        onChange={(minutes) => onChange(set(date, { minutes }))}
      />
    </Wheels>
  );
};
