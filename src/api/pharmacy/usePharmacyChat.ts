/*
 * Wraps the session request in a mutation, so it runs when `mutate` is called and not on render;
 * the answer carries the `access_url` to open.
 */
import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';

/** Opens a session with the partner pharmacy. */
export const usePharmacyChat = () =>
  useMutation({
    // What the caller gives to `mutate` goes out as query values, and the body stays undefined.
    mutationFn: (queries: EndpointQueries<'getPharmacyChat'>) =>
      apiClient.post('/api/v3/pharmacy_chat/session', undefined, { queries }),
  });
