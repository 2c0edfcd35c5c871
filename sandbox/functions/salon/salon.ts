import { salonEndpoints } from '@/mini-apps/salon/api/endpoints';
import { salonPaths } from '@/mini-apps/salon/api/paths';
import { SALON_SERVICES } from '@/mini-apps/salon/catalogue';
import { nothingYet } from '../../http/Refusal';
import { file } from '../../http/responses';
import { route } from '../../http/router';
import { distanceBetween, type Position } from '../../world/position';
import { serve } from '../serve';
import type { Salon } from './salons';

type DealSearch = { service: string; duration: number | null; location: Position; radius: number };

/** Salons nearby that offer the service, with their prices, the nearest first. */
const dealsFor = ({ service, duration, location, radius }: DealSearch, salons: Salon[]) => {
  const category = SALON_SERVICES.find(({ id }) => id === service)?.category;
  const hours = (duration ?? 60) / 60;
  return salons
    .filter(({ offers }) => category && offers.includes(category))
    .map(({ east, north, hour, off, ...salon }) => {
      const place = { latitude: location.latitude + north, longitude: location.longitude + east };
      const market = hour * hours;
      return {
        ...salon,
        place,
        away: distanceBetween(location, place),
        market,
        price: Math.round(market * (1 - off / 100)),
      };
    })
    .filter(({ away }) => away <= radius)
    .sort((a, b) => a.away - b.away);
};

/** The salon finder's service. Like the real one, it has several names for the same field. */
export const salon = serve('/functions/salonSeekerApi', salonPaths, salonEndpoints, {
  getPriceRange: ({ body, world }) => {
    const deals = dealsFor(body, world.tools.salon.salons);
    if (deals.length === 0) return {};
    const average = deals.reduce((sum, { market }) => sum + market, 0) / deals.length;
    return {
      priceRange: {
        min: Math.min(...deals.map(({ price }) => price)),
        max: String(Math.max(...deals.map(({ market }) => market))),
        average: Math.round(average),
      },
    };
  },

  searchDeals: ({ body, world }) => {
    const { salons } = world.tools.salon;
    const nearest = dealsFor(body, salons).find(
      ({ id, price }) => price <= body.maxPrice && !body.excludedIds.includes(id),
    );
    if (!nearest) throw nothingYet(200);
    const { id, name, address, place, away, price, market, facts } = nearest;
    const isOdd = salons.findIndex((one) => one.id === id) % 2 === 1;
    const deal = isOdd
      ? {
          product_id: `d-${id}`,
          salon_id: id,
          providerName: name,
          branch_address: address,
          distance_km: away.toFixed(2),
          coordinates: place,
          price: null,
          tavoroPrice: String(price),
          listPrice: String(market),
        }
      : { id: `d-${id}`, salonId: id, name, address, distance: away, ...place, price, marketPrice: market };
    return { deal: { ...deal, ...facts } };
  },

  logInteraction: ({ body, world }) => {
    world.tools.salon.interactions.push(body);
    return '';
  },
});

const LOGO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"><rect width="60" height="60" rx="15" fill="#338bff"/><path d="M15 18h25M27 18v27" stroke="#fff" stroke-width="7" stroke-linecap="round"/><path d="M42 31v12M36 37h12" stroke="#fff" stroke-width="5" stroke-linecap="round"/></svg>`;

export const salonSideRoutes = [
  /** The team's Slack channel, which the app writes to. */
  route('POST', '/salon-log', async ({ world, request }) => {
    world.tools.salon.messages.push(await request.json());
    return new Response('ok');
  }),

  route('GET', '/cdn/salon-seekers/tavoro-logo.png', () => file(LOGO, 'image/svg+xml')),
];
