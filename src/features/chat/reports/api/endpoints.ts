import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { reportRoomPaths } from './paths';

const device_id = z.string();

/** A conversation about one report. */
export const ReportRoomSchema = z.object({
  /** The chat service's address of the room. */
  channel_id: z.string(),
  /** In milliseconds. */
  timestamp: z.number().optional(),
  room_name: z.string().optional(),
});
export type ReportRoomSchema = z.infer<typeof ReportRoomSchema>;

/** The service knows nobody but the phone. */
export const reportRoomEndpoints = {
  getRooms: { queries: { device_id }, response: z.object({ rooms: z.array(ReportRoomSchema).optional() }) },
  createRoom: { body: z.object({ device_id }), response: ReportRoomSchema },
  deleteRoom: { body: z.object({ device_id, channel_id: z.string() }), response: z.unknown() },
} satisfies Declarations<typeof reportRoomPaths>;
