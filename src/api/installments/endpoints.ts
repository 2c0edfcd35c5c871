/*
 * Declares the requests for installment plans, either for one package by its `id` or for the cart.
 */
import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { InstallmentsPackagesResponse, InstallmentsResponse } from './schemas';

/** Identifies a guest as the cart's owner. */
const device_id = z.string().optional();

/**
 * Only the cart's endpoints take `device_id`: the product's plans depend on the package in the
 * path, not on who owns a cart.
 */
export const installmentEndpoints = {
  getProductInstallments: { params: { id: z.number() }, response: InstallmentsResponse, errors: ApiErrorBody },
  getInstallments: {
    description: 'The installment plans for the current cart.',
    queries: { device_id },
    response: InstallmentsResponse,
    errors: ApiErrorBody,
  },
  getInstallmentsPackages: { queries: { device_id }, response: InstallmentsPackagesResponse, errors: ApiErrorBody },
} satisfies EndpointDeclarations;
