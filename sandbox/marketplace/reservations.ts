import { isVisibleYet } from '../rules/isVisibleYet';
import type { User } from '../world/accounts';
import { appointmentsOf, type Customer, endOf } from '../world/appointments';
import { bangkokDateTime, bangkokTime, formatPreferredTime, parsePreferredTime } from '../world/bangkok';
import { HEALTH, SURGERY } from '../world/catalogue/categories';
import { branchesOf, brandOf, sortByDistance, tagOf } from '../world/catalogue/lookup';
import type { Package } from '../world/catalogue/types';
import { contactsOf } from '../world/contacts';
import { text } from '../world/LocalText';
import { type OrderItem, purchasesOf } from '../world/orders';
import type { World } from '../world/world';
import { ApiError, requireFound } from './ApiError';
import { branchOf, formatDayAndTime, hoursOf, STATUS_TEXTS } from './cards/appointmentCard';
import { branchCard } from './cards/branchCard';
import { packagePicture } from './cards/packageCards';
import type { Handlers, MarketplaceCall } from './handlers';
import { requireOrderItem } from './orders';
import { requireUser } from './userOf';
import type { View } from './view';

const DAY = 86_400_000;
const YEAR = 365.25 * DAY;

const BAD_DATE = text(
  'Please choose two different days on which this package can still be used.',
  'กรุณาเลือกวันที่ต่างกัน 2 วันภายในระยะเวลาที่ใช้แพ็กเกจได้',
  'Pilih dua hari berbeda selama paket masih berlaku.',
);
const ALREADY_BOOKED = text(
  'There is an appointment for this already.',
  'มีการนัดหมายสำหรับรายการนี้แล้ว',
  'Sudah ada janji temu untuk ini.',
);

const MEDICINE = text('Do you take any medicine?', 'คุณทานยาประจำอยู่หรือไม่', 'Apakah Anda minum obat rutin?');

/** One question is there twice, as can happen in lists that clinics fill in themselves. */
const QUESTIONS = [
  MEDICINE,
  MEDICINE,
  text('Are you allergic to anything?', 'คุณแพ้ยาหรืออาหารอะไรบ้าง', 'Apakah Anda punya alergi?'),
];

/** Only medical treatments have questions. */
const questionsFor = ({ world, text: read }: View, pkg: Package) =>
  [HEALTH, SURGERY].includes(tagOf(world, pkg).pageId) ? QUESTIONS.map(read) : [];

const accountInfo = ({ id, firstName, lastName, mobile, countryCode, gender, birthday, nationalId }: User) => ({
  id: String(id),
  type: 'account_info',
  attributes: {
    first_name: firstName,
    last_name: lastName ?? '',
    mobile,
    country_code: countryCode,
    gender,
    birthday_date: birthday,
    national_id: nationalId,
  },
});

const customerInfo = (id: number, { question_answers, ...customer }: Customer) => ({
  id: String(id),
  type: 'customer_information',
  attributes: {
    ...customer,
    question_answers: Object.entries(question_answers ?? {}).map(([question, answer]) => ({ question, answer })),
  },
});

/** The customer of the user's latest appointment. */
const lastCustomer = (world: World, user: User) =>
  purchasesOf(world, user)
    .flatMap(({ items }) => items.flatMap(appointmentsOf))
    .sort((a, b) => b.requestedAt.getTime() - a.requestedAt.getTime())[0]?.customer;

/** What a new and an existing appointment have in common. */
const bookingFacts = ({ view, now }: MarketplaceCall, user: User, item: OrderItem, orderedAt: Date) => ({
  name: view.text(item.pkg.name),
  brand_name: view.text(brandOf(view.world, item.pkg).name),
  image: packagePicture(view, item.pkg),
  price: item.price,
  deposit_fee: item.pkg.depositFee === undefined ? null : item.price,
  paid_at: formatDayAndTime(view, orderedAt),
  expire_at: view.date(item.expiresAt),
  expire_date: bangkokTime(item.expiresAt),
  min_book_date: bangkokDateTime(new Date(now.getTime() + DAY)),
  min_birthdate_allowed: bangkokTime(new Date(now.getTime() - 100 * YEAR)).slice(0, 10),
  max_birthdate_allowed: bangkokTime(now).slice(0, 10),
  questions: questionsFor(view, item.pkg),
  account_info: accountInfo(user),
});

const requireStep = ({ steps }: OrderItem, id: number) =>
  requireFound(
    steps.find((step) => step.id === id && step.kind === 'appointment'),
    'Step',
  );

export const reservationHandlers: Handlers = {
  getReservationItemNew: (call) => {
    const { world, view, params } = call;
    const user = requireUser(call.user);
    const { order, item } = requireOrderItem(call, params.id);
    const customer = lastCustomer(world, user);
    const branches = sortByDistance(branchesOf(world, item.pkg), view.distanceTo);
    return {
      data: {
        id: String(item.id),
        type: 'appointment',
        attributes: {
          ...bookingFacts(call, user, item, order.createdAt),
          previous_info: customer && customerInfo(user.id, customer),
          branches: branches.map((branch) => {
            const card = branchCard(view, branch);
            return { ...card, attributes: { ...card.attributes, selected: branch.id === item.branchId } };
          }),
        },
      },
    };
  },

  getReservationItem: (call) => {
    const { view, params, queries, now } = call;
    const user = requireUser(call.user);
    const { order, item } = requireOrderItem(call, params.id);
    const step = queries.order_item_step_id ? requireStep(item, queries.order_item_step_id) : undefined;
    const booked = step ? step.appointment : appointmentsOf(item)[0];
    const isReadable = booked && (booked.status !== 'pending' || isVisibleYet(booked.requestedAt, now));
    const appointment = requireFound(isReadable ? booked : undefined, 'Appointment');
    const { status, branchId, primary, secondary, start, customer } = appointment;
    const branch = branchOf(view, branchId);
    const end = endOf(appointment);
    return {
      data: {
        id: String(item.id),
        type: 'appointment',
        attributes: {
          ...bookingFacts(call, user, item, order.createdAt),
          customer_info: customerInfo(item.id, customer),
          branches: branch ? [branchCard(view, branch)] : [],
          contact_methods: branch && contactsOf(branch),
          opening_hours: branch && hoursOf(view, branch),
          primary_date: formatPreferredTime(primary),
          secondary_date: formatPreferredTime(secondary),
          start_date: start && bangkokDateTime(start),
          end_date: end && bangkokDateTime(end),
          status,
          reservation_status_description: view.text(STATUS_TEXTS[status]),
        },
      },
    };
  },

  reservationItemCreate: (call) => {
    const { body, params, view, now } = call;
    const { item } = requireOrderItem(call, params.id);
    const target = item.steps.length > 0 ? requireStep(item, Number(body.order_item_step_id)) : item;
    const [primary, secondary] = [
      parsePreferredTime(body.primary_date, now),
      parsePreferredTime(body.secondary_date, now),
    ];
    const fits = (date: Date | undefined): date is Date => date !== undefined && date <= item.expiresAt;
    if (!fits(primary) || !fits(secondary) || body.primary_date === body.secondary_date) {
      throw new ApiError(422, view.text(BAD_DATE));
    }
    if (target.appointment && target.appointment.status !== 'cancelled') {
      throw new ApiError(422, view.text(ALREADY_BOOKED));
    }
    const branchId = requireFound(
      item.pkg.branchIds.find((id) => id === body.location_id),
      'Branch',
    );
    target.appointment = {
      status: 'pending',
      branchId,
      primary,
      secondary,
      start: null,
      requestedAt: now,
      customer: body.customer_information_attributes,
    };
  },

  createReservationFeedback: (call) => {
    requireOrderItem(call, call.params.id);
  },
};
