import { format } from 'date-fns/format';
import { getDateLocale } from '@/base/texts/languages';
import { useI18n } from '@/base/texts/useI18n';
import { WheelColumn } from './WheelColumn';
import { Wheels } from './Wheels';
import { dayOf, daysIn, range, toDate } from './wheelDays';

type Props = {
  date: Date;
  /** No date is chosen yet: `date` is only where the wheels start. */
  isUnset?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  onChange: (date: Date) => void;
};

const FIRST_YEAR = 1900;
const YEARS_AHEAD = 20;

/** Day, month and year, each on a wheel of its own. */
export const DateWheels = ({ date, isUnset, minimumDate, maximumDate, onChange }: Props) => {
  const { i18n, lang } = useI18n();
  const chosen = dayOf(date);
  const turn = (part: Partial<typeof chosen>) => onChange(toDate({ ...chosen, ...part }, minimumDate, maximumDate));

  const locale = getDateLocale(lang);
  const months = range(0, 11).map((value) => ({ value, label: format(new Date(2000, value, 1), 'LLLL', { locale }) }));
  const toOptions = (values: number[]) => values.map((value) => ({ value, label: String(value) }));
  const lastYear = maximumDate?.getFullYear() ?? chosen.year + YEARS_AHEAD;

  return (
    <Wheels>
      <WheelColumn
        label={i18n.t('inputs.day')}
        options={toOptions(range(1, daysIn(chosen.year, chosen.month)))}
        value={chosen.day}
        isUnset={isUnset}
        onChange={(day) => turn({ day })}
      />
      <WheelColumn
        label={i18n.t('inputs.month')}
        options={months}
        value={chosen.month}
        isUnset={isUnset}
        flex={2}
        onChange={(month) => turn({ month })}
      />
      <WheelColumn
        label={i18n.t('inputs.year')}
        options={toOptions(range(minimumDate?.getFullYear() ?? FIRST_YEAR, lastYear))}
        value={chosen.year}
        isUnset={isUnset}
        onChange={(year) => turn({ year })}
      />
    </Wheels>
  );
};
