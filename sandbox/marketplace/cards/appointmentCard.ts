/*
 * Describes an appointment for the app, with times in Bangkok time and texts picked by the view.
 * The card compares the confirmed start with the two preferred dates to tell which of them the
 * clinic took. The status texts and the helpers for times, hours and branches are exported for use
 * elsewhere.
 */
import { type Appointment, endOf } from '../../world/appointments';
import { bangkokDateTime, bangkokTime } from '../../world/bangkok';
import type { Branch } from '../../world/catalogue/types';
import { contactsOf } from '../../world/contacts';
import { text } from '../../world/LocalText';
import type { View } from '../view';
import { branchName } from './branchCard';

/**
 * The card looks its text up here by status, so a new status needs an entry.
 */
export const STATUS_TEXTS = {
  not_exists: text('Choose a day', 'เลือกวันนัดหมาย', 'Pilih hari'),
  pending: text('Waiting for the clinic', 'รอคลินิกยืนยัน', 'Menunggu klinik'),
  confirmed: text('Confirmed by the clinic', 'คลินิกยืนยันแล้ว', 'Dikonfirmasi klinik'),
  expired: text('No longer valid', 'หมดอายุแล้ว', 'Sudah tidak berlaku'),
  cancelled: text('Cancelled', 'ยกเลิกแล้ว', 'Dibatalkan'),
  redeemed: text('Used', 'ใช้บริการแล้ว', 'Sudah dipakai'),
};

/** A time for people to read: "12 Mar 2026, 13:00". */
export const formatDayAndTime = (view: View, moment: Date) => `${view.date(moment)}, ${bangkokTime(moment).slice(11)}`;

export const hoursOf = (view: View, { hours }: Branch) => (hours ? [view.text(hours)] : null);

/**
 * Unlike `requireBranch`, this returns `undefined` for an unknown or null id, so an appointment
 * can be shown without a branch.
 */
export const branchOf = ({ world }: View, id: number | null) =>
  world.catalogue.branches.find((branch) => branch.id === id);

/** The appointment of an order item, and which of the preferred dates was confirmed. */
export const appointmentCard = (view: View, appointment: Appointment) => {
  const { status, branchId, primary, secondary, start, customer } = appointment;
  const branch = branchOf(view, branchId);
  const end = endOf(appointment);
  // Compares times, because two `Date` objects for the same moment are not equal. Without a start,
  // neither date matches.
  const isPrimary = start?.getTime() === primary.getTime();
  const isSecondary = start?.getTime() === secondary.getTime();
  // `date_confirmed` is set only for a third time: if the 12th and 13th were preferred and the
  // 14th is confirmed, both flags are false and it holds the 14th. Without a branch, its fields
  // are undefined and drop out of the JSON.
  return {
    status,
    reservation_status_description: view.text(STATUS_TEXTS[status]),
    full_name: `${customer.first_name} ${customer.last_name}`.trim(),
    branch_name: branch && branchName(view, branch),
    address: branch?.address && view.text(branch.address),
    branch_lat: branch?.latitude,
    branch_lng: branch?.longitude,
    contact_methods: branch && contactsOf(branch),
    opening_hours: branch && hoursOf(view, branch),
    primary_date: formatDayAndTime(view, primary),
    secondary_date: formatDayAndTime(view, secondary),
    primary_date_confirmed: isPrimary,
    secondary_date_confirmed: isSecondary,
    date_confirmed: start && !isPrimary && !isSecondary ? formatDayAndTime(view, start) : null,
    start_date: start && bangkokDateTime(start),
    end_date: end && bangkokDateTime(end),
  };
};
