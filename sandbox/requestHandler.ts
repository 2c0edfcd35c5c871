/*
 * Finds the route for a request, runs it with the world's state and turns a thrown `Refusal` into
 * its response. Other errors pass through to the caller.
 */
import { actionOf } from './http/actionOf';
import { Refusal } from './http/Refusal';
import { createRouter, type Route } from './http/router';
import { logAndAnswer } from './traffic';
import type { World } from './world/world';

/** Answers all requests to the services. `takes` says whether a request is one of them. */
export const createRequestHandler = (routes: Route[], world: World) => {
  const router = createRouter(routes);

  return {
    // A path the router owns is taken even without a matching route, so that `answer` replies to
    // it with a 404.
    takes: (method: string, url: URL) => router.find(method, url.pathname) !== undefined || router.owns(url.pathname),

    answer: async (request: Request, url: URL): Promise<Response> => {
      const found = router.find(request.method, url.pathname, await actionOf(request, url));
      if (!found) {
        const description = `${request.method} ${url.pathname} is not known here`;
        return Response.json({ status: 404, error: 'Not Found', description }, { status: 404 });
      }
      const { route, params } = found;
      // Refusals are caught in here, so `logAndAnswer` receives them as ordinary responses.
      const answer = async () => {
        try {
          return await route.answer({ request, url, params, world });
        } catch (error) {
          if (error instanceof Refusal) return error.toResponse();
          throw error;
        }
      };
      // Requests to the sandbox's own paths stay out of the recorded traffic.
      return url.pathname.startsWith('/sandbox/')
        ? answer()
        : logAndAnswer(world.traffic, route.name, request, url, answer);
    },
  };
};
