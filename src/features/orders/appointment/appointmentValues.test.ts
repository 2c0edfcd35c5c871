import {
  type AppointmentRecord,
  type AppointmentValues,
  emptyValues,
  prefilledValues,
  questionsOf,
  requestOf,
  sentValues,
} from './appointmentValues';

const info = (attributes: object) => ({ id: '501', type: 'info', attributes });

const record: AppointmentRecord = {
  name: 'Eye check',
  price: 790,
  questions: ['Medicine?', 'Allergies?', 'Medicine?', 'Pregnant?'],
  account_info: info({
    first_name: 'Mali',
    last_name: 'Srisuk',
    birthday_date: '1990-04-23',
    gender: 'female',
    mobile: '0812345678',
    country_code: 'TH',
  }),
};

const questions = questionsOf(record);

const typed: AppointmentValues = {
  ...emptyValues(record),
  start_date: '2025-05-14',
  end_date: '2025-05-15',
  end_date_time: 'evening',
  phone: '081 234 5678',
  question_answers: ['none', 'cats', 'no'],
  customer_information_attributes: {
    first_name: 'Mali',
    last_name: 'Srisuk',
    birthdate: '1990-04-23',
    email: 'mali@mail.example ',
    honorific: 'Mrs.',
  },
};

test('the request has each answer with its question, even if the provider repeats a question', () => {
  expect(requestOf(typed, { branchId: 131, questions })).toEqual({
    customer_information_attributes: {
      first_name: 'Mali',
      last_name: 'Srisuk',
      birthdate: '1990-04-23',
      email: 'mali@mail.example',
      honorific: 'Mrs.',
      country_code: 'th',
      mobile: '0812345678',
      question_answers: { 'Medicine?': 'none', 'Allergies?': 'cats', 'Pregnant?': 'no' },
    },
    location_id: 131,
    primary_date: '2025-05-14 8:00',
    secondary_date: '2025-05-15 15:00',
  });
  expect(requestOf(typed, { branchId: 131, stepId: '7', questions })?.order_item_step_id).toBe('7');
  expect(requestOf({ ...typed, phone: '12' }, { branchId: 131, questions })).toBeUndefined();
});

const previous = info({
  first_name: 'Nok',
  birthdate: '2012-01-01',
  honorific: 'Mr.',
  email: 'nok@mail.example',
  mobile: '0899999999',
  country_code: 'fr',
});

test.each([
  ['the account', {}, { first_name: 'Mali', birthdate: '1990-04-23', email: '', honorific: 'Mrs.' }, 'th'],
  [
    'the last appointment, with an honorific that fits the age',
    { previous_info: previous },
    { first_name: 'Nok', birthdate: '2012-01-01', email: 'nok@mail.example', honorific: 'Master' },
    '',
  ],
  [
    'an account with little data',
    { account_info: info({ country_code: 'th' }) },
    { first_name: '', honorific: '' },
    'th',
  ],
])('prefills the form from %s', (_, changed, person, country_code) => {
  const filled = prefilledValues({ ...record, ...changed }, questions, new Date(2025, 4, 1));
  expect(filled).toMatchObject({ customer_information_attributes: person, country_code });
  expect(filled.question_answers).toEqual(['', '', '']);
});

test('restores the form values of a sent appointment', () => {
  const customer_info = info({
    mobile: '0812345678',
    country_code: 'th',
    question_answers: [{ question: 'Medicine?', answer: 'none' }],
  });
  expect(sentValues({ ...record, customer_info })).toMatchObject({ phone: '812345678', question_answers: ['none'] });
});
