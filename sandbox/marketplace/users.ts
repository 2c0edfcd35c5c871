import { type CountryCode, isValidPhoneNumber } from 'libphonenumber-js';
import { type Accounts, findUser, openSession, register, sendCode, takeCode, type User } from '../world/accounts';
import { text } from '../world/LocalText';
import { ApiError, requireFound } from './ApiError';
import type { Handlers } from './handlers';
import { requireUser, tokenOf } from './userOf';
import type { View } from './view';

const WRONG_CODE = text(
  'This code is wrong or has expired. Please ask for a new one.',
  'รหัสไม่ถูกต้องหรือหมดอายุแล้ว กรุณาขอรหัสใหม่',
  'Kode salah atau sudah kedaluwarsa. Silakan minta kode baru.',
);
const BAD_NUMBER = text(
  'We can’t send a message to this phone number.',
  'ไม่สามารถส่งข้อความไปยังหมายเลขนี้ได้',
  'Kami tidak dapat mengirim pesan ke nomor ini.',
);
const TAKEN_NUMBER = text(
  'This phone number belongs to another account.',
  'หมายเลขนี้ถูกใช้กับบัญชีอื่นแล้ว',
  'Nomor ini sudah dipakai akun lain.',
);

const checkNumber = (mobile: string, countryCode: string, view: View) => {
  if (!isValidPhoneNumber(mobile, countryCode.toUpperCase() as CountryCode)) {
    throw new ApiError(422, view.text(BAD_NUMBER));
  }
};

const checkIsFree = (accounts: Accounts, record: User, mobile: string, countryCode: string | null, view: View) => {
  const owner = findUser(accounts, mobile, countryCode ?? undefined);
  if (owner && owner !== record) throw new ApiError(422, view.text(TAKEN_NUMBER));
};

/** Users can only access their own record: any other is a 404. */
const ownRecord = (user: User | undefined, id: number) =>
  requireFound(requireUser(user).id === id ? requireUser(user) : undefined, 'User');

export const userHandlers: Handlers = {
  authSendOtp: ({ params: { mobile }, queries, world, view, now }) => {
    checkNumber(mobile, queries.country_code, view);
    const { ref } = sendCode(world.accounts, mobile, now);
    return { status: 'ok', user: findUser(world.accounts, mobile, queries.country_code) !== undefined, ref };
  },

  /** The code that was sent before the registration remains valid. */
  authRegistration: ({ queries: { mobile, country_code }, world, view }) => {
    checkNumber(mobile, country_code, view);
    if (!findUser(world.accounts, mobile, country_code)) register(world.accounts, mobile, country_code);
    return { status: 'ok' };
  },

  authCheckOtp: ({ params: { mobile }, queries, world: { accounts }, view, now }) => {
    const user = findUser(accounts, mobile, queries.country_code);
    if (!user || !takeCode(accounts, mobile, queries.code, now)) throw new ApiError(422, view.text(WRONG_CODE));
    return { token: openSession(accounts, user), user: { id: user.id, role: 'user' } };
  },

  authLogout: ({ request, world }) => {
    world.accounts.sessions.delete(tokenOf(request));
    return { status: 'ok' };
  },

  getUser: ({ params, user }) => {
    const { id, mobile, firstName, lastName, nationalId, gender, birthday, countryCode } = ownRecord(user, params.id);
    return {
      data: {
        id: String(id),
        type: 'user',
        attributes: {
          mobile,
          first_name: firstName,
          last_name: lastName,
          national_id: nationalId,
          gender,
          birthday_date: birthday,
          country_code: countryCode,
        },
      },
    };
  },

  userSendOtp: ({ params, queries: { mobile, country_code }, user, world, view, now }) => {
    const record = ownRecord(user, params.id);
    checkNumber(mobile, country_code, view);
    checkIsFree(world.accounts, record, mobile, country_code, view);
    return { status: 'ok', user: false, ref: sendCode(world.accounts, mobile, now).ref };
  },

  updateUserInfo: ({ params, queries, body, user, request, world: { accounts }, view, now }) => {
    const record = ownRecord(user, params.id);
    const {
      first_name,
      last_name,
      mobile,
      country_code = record.countryCode,
      my_account_attributes: account,
    } = body.user;
    const hasNewNumber = mobile !== undefined && mobile !== record.mobile;
    if (hasNewNumber) {
      checkIsFree(accounts, record, mobile, country_code, view);
      if (!takeCode(accounts, mobile, queries.code ?? '', now)) throw new ApiError(422, view.text(WRONG_CODE));
      Object.assign(record, { mobile, countryCode: country_code });
    }
    record.firstName = first_name ?? record.firstName;
    record.lastName = last_name ?? record.lastName;
    if (account) {
      record.gender = account.gender;
      record.birthday = account.birthday_date;
      record.nationalId = account.national_id ?? record.nationalId;
    }
    if (!hasNewNumber) return { status: 'ok' };
    const new_token = openSession(accounts, record);
    accounts.replaced.set(new_token, tokenOf(request));
    return { status: 'ok', new_token };
  },
};
