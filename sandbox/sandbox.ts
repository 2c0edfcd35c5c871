import { chatControlRoutes, chatRoutes } from './chat/chat';
import { acceptChatSocket } from './chat/chatSockets';
import { controlRoutes } from './controls';
import { functionRoutes } from './functions/functions';
import { gatewayRoutes } from './gateway/gateway';
import { type AppFileServer, startServer } from './http/server';
import { marketplaceRoutes } from './marketplace/marketplace';
import { pictureRoutes } from './pictures/pictures';
import { createRequestHandler } from './requestHandler';
import { buildConfigRoutes } from './services/buildConfig';
import { fontRoutes } from './services/fonts';
import { geocodingRoutes } from './services/geocoding';
import { orderDocumentRoutes } from './services/orderDocument';
import { pharmacyRoutes } from './services/pharmacy';
import { placeSearchRoutes } from './services/placeSearch';
import { tileRoutes } from './services/tiles';
import { versionRoutes } from './services/version';
import { videoRoutes } from './services/videos';
import { shopControlRoutes } from './shopControls';
import { siteRoutes } from './site/site';
import { type Country, createWorld } from './world/world';

/** All services that the app talks to. Add a new one here. */
const services = [
  ...buildConfigRoutes,
  ...tileRoutes,
  ...versionRoutes,
  ...marketplaceRoutes,
  ...functionRoutes,
  ...geocodingRoutes,
  ...placeSearchRoutes,
  ...pictureRoutes,
  ...videoRoutes,
  ...siteRoutes,
  ...gatewayRoutes,
  ...orderDocumentRoutes,
  ...pharmacyRoutes,
  ...fontRoutes,
  ...chatRoutes,
];

const withChat = (front: AppFileServer): AppFileServer => ({
  ...front,
  upgrade: (request, socket, head) => {
    if (acceptChatSocket(request, socket, head)) return;
    if (front.upgrade) front.upgrade(request, socket, head);
    else socket.destroy();
  },
});

export const startSandbox = (port: number, country: Country, front: AppFileServer) => {
  const { takes, answer } = createRequestHandler(
    [...services, ...controlRoutes, ...shopControlRoutes, ...chatControlRoutes],
    createWorld(country),
  );
  return startServer(port, withChat(front), takes, answer);
};
