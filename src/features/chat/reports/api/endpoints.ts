import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { reportRoomPaths } from './paths';

const device_id = z.string();

/** A chat about one report. */
export const ReportRoomSchema = z.object({
  /** The URL of its channel on the chat service. */
  channel_id: z.string(),
  /** In milliseconds. */
  timestamp: z.number().optional(),
  room_name: z.string().optional(),
});
export type ReportRoomSchema = z.infer<typeof ReportRoomSchema>;

/** The service knows users only by their phone's id. */
export const reportRoomEndpoints = {
  getRooms: { queries: { device_id }, response: z.object({ rooms: z.array(ReportRoomSchema).optional() }) },
  createRoom: { body: z.object({ device_id }), response: ReportRoomSchema },
  deleteRoom: { body: z.object({ device_id, channel_id: z.string() }), response: z.unknown() },
} satisfies Declarations<typeof reportRoomPaths>;
