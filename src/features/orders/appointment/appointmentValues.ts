import type {
  ReservationAccountInfo,
  ReservationItemCreateData,
  ReservationItemResponse,
} from '@/api/orders/appointmentSchemas';
import { parseValidPhoneNumber, phoneCountryOf, toMobile } from '@/api/users/phoneNumbers';
import { COUNTRY } from '@/base/country';
import { noPreferredDates, type PreferredDates, toAppointmentRequest } from '@/catalogue/booking/preferredDates';
import { fitHonorific, type Honorific } from './honorifics';

export type AppointmentRecord = ReservationItemResponse['data']['attributes'];

/** The customer's personal data, and the answers to the provider's questions. */
export type CustomerValues = {
  customer_information_attributes: {
    first_name: string;
    last_name: string;
    /** "yyyy-MM-dd". */
    birthdate: string;
    email: string;
    honorific: string;
  };
  /** The country of the phone number, "th". */
  country_code: string;
  phone: string;
  /** In the order of the questions. */
  question_answers: string[];
};

export type AppointmentValues = PreferredDates & CustomerValues;

const BY_GENDER: Record<string, Honorific> = { male: 'Mr.', female: 'Mrs.', other: 'Ms.' };

const countryOf = (info: ReservationAccountInfo | undefined) =>
  phoneCountryOf(info?.attributes?.country_code || COUNTRY);

/** Providers may list a question twice: it is asked only once. */
export const questionsOf = ({ questions }: AppointmentRecord) => [...new Set(questions)];

const unanswered = (questions: string[]) => questions.map(() => '');

export const emptyValues = (record: AppointmentRecord): AppointmentValues => ({
  ...noPreferredDates('morning'),
  customer_information_attributes: { first_name: '', last_name: '', birthdate: '', email: '', honorific: 'Mr.' },
  country_code: countryOf(record.account_info),
  phone: '',
  question_answers: unanswered(questionsOf(record)),
});

/** The person of the last appointment, or else the account's owner. Answers are about one visit: they stay empty. */
export const prefilledValues = (
  { previous_info, account_info }: Pick<AppointmentRecord, 'previous_info' | 'account_info'>,
  questions: string[],
  now: Date,
): CustomerValues => {
  const info = previous_info ?? account_info;
  const { first_name, last_name, email, mobile, gender, ...person } = info?.attributes ?? {};
  const birthdate = (previous_info ? person.birthdate : person.birthday_date) ?? '';
  const honorific = (previous_info ? person.honorific : BY_GENDER[gender ?? '']) ?? '';
  return {
    customer_information_attributes: {
      first_name: first_name ?? '',
      last_name: last_name ?? '',
      birthdate,
      email: (previous_info && email) ?? '',
      honorific: fitHonorific(honorific, birthdate, now),
    },
    country_code: countryOf(info),
    phone: String(mobile ?? ''),
    question_answers: unanswered(questions),
  };
};

/** The form values of an appointment that was sent. */
export const sentValues = ({ customer_info }: AppointmentRecord): CustomerValues => {
  const { first_name, last_name, birthdate, email, honorific, mobile, country_code, question_answers } =
    customer_info?.attributes ?? {};
  const country = phoneCountryOf(country_code);
  return {
    customer_information_attributes: {
      first_name: first_name ?? '',
      last_name: last_name ?? '',
      birthdate: birthdate ?? '',
      email: email ?? '',
      honorific: honorific ?? '',
    },
    country_code: country,
    phone: parseValidPhoneNumber(mobile ?? '', country)?.nationalNumber ?? '',
    question_answers: question_answers?.map(({ answer }) => answer) ?? [],
  };
};

type Request = { branchId: number; stepId?: string; questions: string[] };

/** The request for an appointment, or `undefined` without a valid phone number, as the provider may have to call. */
export const requestOf = (
  { customer_information_attributes: person, country_code, phone, question_answers, ...dates }: AppointmentValues,
  { branchId, stepId, questions }: Request,
): ReservationItemCreateData | undefined => {
  const mobile = toMobile(phone, country_code);
  if (!mobile) return undefined;
  return {
    customer_information_attributes: {
      ...person,
      email: person.email.trim(),
      country_code,
      mobile,
      question_answers: Object.fromEntries(
        questions.map((question, index) => [question, question_answers[index] ?? '']),
      ),
    },
    location_id: branchId,
    ...(stepId ? { order_item_step_id: stepId } : {}),
    ...toAppointmentRequest(dates),
  };
};
