/*
 * Declares the request that turns a list of shop links into the pages they open.
 */
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { MappingBody, MappingResponse } from './schemas';

export const mappingEndpoints = {
  getMapping: { body: MappingBody, response: MappingResponse, errors: ApiErrorBody },
} satisfies EndpointDeclarations;
