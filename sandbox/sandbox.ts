import { controlRoutes } from './controls';
import { functionRoutes } from './functions/functions';
import { gatewayRoutes } from './gateway/gateway';
import { actionOf } from './http/actionOf';
import { Refusal } from './http/Refusal';
import { createRouter } from './http/router';
import { type Front, startServer } from './http/server';
import { marketplaceRoutes } from './marketplace/marketplace';
import { pictureRoutes } from './pictures/pictures';
import { buildConfigRoutes } from './services/buildConfig';
import { fontRoutes } from './services/fonts';
import { geocodingRoutes } from './services/geocoding';
import { orderDocumentRoutes } from './services/orderDocument';
import { pharmacyRoutes } from './services/pharmacy';
import { tileRoutes } from './services/tiles';
import { versionRoutes } from './services/version';
import { videoRoutes } from './services/videos';
import { shopControlRoutes } from './shopControls';
import { siteRoutes } from './site/site';
import { pass } from './traffic';
import { type Country, createWorld } from './world/world';

/** Every service that the app talks to. A new one adds its line. */
const services = [
  ...buildConfigRoutes,
  ...tileRoutes,
  ...versionRoutes,
  ...marketplaceRoutes,
  ...functionRoutes,
  ...geocodingRoutes,
  ...pictureRoutes,
  ...videoRoutes,
  ...siteRoutes,
  ...gatewayRoutes,
  ...orderDocumentRoutes,
  ...pharmacyRoutes,
  ...fontRoutes,
];

export const startSandbox = (port: number, country: Country, front: Front) => {
  const world = createWorld(country);
  const router = createRouter([...services, ...controlRoutes, ...shopControlRoutes]);

  return startServer(
    port,
    front,
    (method, url) => router.find(method, url.pathname) !== undefined || router.owns(url.pathname),
    async (request, url) => {
      const found = router.find(request.method, url.pathname, await actionOf(request, url));
      if (!found) {
        const description = `${request.method} ${url.pathname} is not known here`;
        return Response.json({ status: 404, error: 'Not Found', description }, { status: 404 });
      }
      const { route, params } = found;
      const answer = async () => {
        try {
          return await route.answer({ request, url, params, world });
        } catch (error) {
          if (error instanceof Refusal) return error.toResponse();
          throw error;
        }
      };
      return url.pathname.startsWith('/sandbox/') ? answer() : pass(world.traffic, route.name, request, url, answer);
    },
  );
};
