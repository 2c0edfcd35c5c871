import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import {
  AuthCheckOtpResponse,
  AuthLogoutResponse,
  AuthRegistrationResponse,
  AuthSendOtpResponse,
  UpdateUserData,
  UpdateUserResponse,
  UserResponse,
} from './schemas';

/** A phone number in national format, digits only. */
const mobile = z.string();
/** "th". */
const country_code = z.string();
const id = z.number();

export const userEndpoints = {
  authRegistration: {
    queries: { country_code, mobile },
    response: AuthRegistrationResponse,
    errors: ApiErrorBody,
  },
  authSendOtp: {
    params: { mobile },
    queries: { country_code },
    response: AuthSendOtpResponse,
    errors: ApiErrorBody,
  },
  authCheckOtp: {
    description: 'Signs in.',
    params: { mobile },
    queries: { code: z.string(), country_code: country_code.optional() },
    response: AuthCheckOtpResponse,
    errors: ApiErrorBody,
  },
  authLogout: { params: { mobile }, response: AuthLogoutResponse, errors: ApiErrorBody },
  getUser: { params: { id }, response: UserResponse, errors: ApiErrorBody },
  updateUserInfo: {
    description: '`code` is the one that was sent to a new number.',
    params: { id },
    queries: { code: z.string().optional() },
    body: UpdateUserData,
    response: UpdateUserResponse,
    errors: ApiErrorBody,
  },
  userSendOtp: {
    params: { id },
    queries: { country_code, mobile },
    response: AuthSendOtpResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
