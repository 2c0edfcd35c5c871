import { z } from 'zod';

/** The address of the partner's chat page, for this person's session. */
export const PharmacyChatResponse = z.object({ access_url: z.url() });
