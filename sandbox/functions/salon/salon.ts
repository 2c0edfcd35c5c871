import { salonEndpoints } from '@/mini-apps/salon/api/endpoints';
import { salonPaths } from '@/mini-apps/salon/api/paths';
import { route } from '../../http/router';
import { serve } from '../serve';
import { salons } from './salons';

type Place = { latitude: number; longitude: number };

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres. */
const distance = (a: Place, b: Place) => {
  const x = radians(b.longitude - a.longitude) * Math.cos(radians((a.latitude + b.latitude) / 2));
  return 6371 * Math.hypot(x, radians(b.latitude - a.latitude));
};

/** Salons stand around wherever one searches, so that each town has some. */
const around = ({ latitude, longitude }: Place, service: string, duration: number | null) =>
  salons.map(({ east, north, ...salon }, index) => {
    const place = { latitude: latitude + north, longitude: longitude + east };
    const usual = 600 + ((service.length * 70) % 500) + index * 60;
    const market = Math.round((usual * (duration ?? 60)) / 60 / 50) * 50;
    const price = Math.round((market * (0.7 + index * 0.03)) / 50) * 50;
    return { ...salon, place, market, price };
  });

/** The finder of salon deals. It names its fields now so, now so, as the real one does. */
export const salon = serve('/functions/salonSeekerApi', salonPaths, salonEndpoints, {
  getPriceRange: ({ body }) => {
    const prices = around(body.location, body.service, body.duration).map(({ price }) => price);
    const average = Math.round(prices.reduce((sum, price) => sum + price, 0) / prices.length / 50) * 50;
    return { priceRange: { min: Math.min(...prices), max: String(Math.max(...prices) + 500), average } };
  },

  searchDeals: ({ body }) => {
    const { location, service, duration, maxPrice, radius, excludedIds } = body;
    const [nearest] = around(location, service, duration)
      .filter(
        ({ id, price, place }) => !excludedIds.includes(id) && price <= maxPrice && distance(location, place) <= radius,
      )
      .sort((a, b) => distance(location, a.place) - distance(location, b.place));
    if (!nearest) return { deal: null };
    const { id, name, address, place, market, price, ...rest } = nearest;
    const deal =
      salons.findIndex((one) => one.id === id) % 2 === 0
        ? { salonId: id, name, address, ...place, price, marketPrice: market }
        : {
            salon_id: id,
            providerName: name,
            branch_address: address,
            coordinates: place,
            tavoroPrice: String(price),
            listPrice: String(market),
          };
    return { deal: { ...deal, ...rest } };
  },

  logInteraction: ({ body, world }) => {
    world.tools.salon.interactions.push(body);
    return { success: true };
  },
});

/** The team's chat, which the app writes to. */
export const salonLogRoutes = [
  route('POST', '/salon-log', async ({ world, request }) => {
    world.tools.salon.messages.push(await request.json());
    return new Response('ok');
  }),
];
