import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';

/** The cart that the marketplace holds for the signed-in person. */
export const useCurrentCart = () => useMutation({ mutationFn: () => apiClient.get('/api/v3/current_cart') });
