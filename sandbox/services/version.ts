import { route } from '../http/router';
import { DroppedConnection } from '../http/server';

export const versionRoutes = [
  route('GET', '/api/v3/version', ({ world }) => {
    const { down, ...version } = world.version;
    if (down) throw new DroppedConnection();
    return Response.json(version);
  }),
];
