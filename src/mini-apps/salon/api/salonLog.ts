import { useState } from 'react';
import { SALON_SLACK_WEBHOOK_URL } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import type { Position } from '@/platform/position/types';
import { type SalonDeal, savedWith } from './normalizeDeal';
import { salonClient } from './salonClient';

type Action = 'deal_found' | 'checkout_attempted';

type Search = { from: Position; distance?: number; duration: number | null; maxPrice?: number };

/** A deal and the search that found it, as they are logged. */
export const describeDeal = (deal: SalonDeal, { from, distance, duration, maxPrice }: Search) => ({
  tavoroPrice: deal.discountedPrice,
  marketPrice: deal.originalPrice,
  salonLatitude: deal.coordinates?.latitude,
  salonLongitude: deal.coordinates?.longitude,
  userLatitude: from.latitude,
  userLongitude: from.longitude,
  distance,
  savings: savedWith(deal),
  savingsPercentage: deal.discount,
  address: deal.address,
  openingHours: deal.openingHours,
  isOpen: deal.isOpen,
  duration,
  maxPrice,
  rating: deal.rating,
  reviewCount: deal.reviewCount,
  purchaseCount: deal.purchaseCount,
});

const notifyTeam = async (action: Action, timestamp: string, data: object) => {
  if (!SALON_SLACK_WEBHOOK_URL) return;
  const fields = [
    { title: 'Action', value: action, short: true },
    { title: 'Timestamp', value: new Date(timestamp).toLocaleString(), short: true },
    { title: 'Data', value: JSON.stringify(data, null, 2), short: false },
  ];
  const color = action === 'checkout_attempted' ? 'good' : 'warning';
  await fetch(SALON_SLACK_WEBHOOK_URL, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ text: `🎯 Salon Seeker Event: ${action}`, attachments: [{ color, fields }] }),
  });
};

const createSessionId = () => `session_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`;

/**
 * Returns a function that logs found deals and attempts to buy one, at the service and in the team's Slack channel. Each page has
 * its own session id. The user doesn't wait for it, and sees no errors.
 */
export const useSalonLog = () => {
  const [sessionId] = useState(createSessionId);
  return (action: Action, data: object) => {
    const timestamp = new Date().toISOString();
    salonClient.post('/interactions', { action, timestamp, data: { ...data }, sessionId }).catch(reportError);
    notifyTeam(action, timestamp, data).catch((error) => reportError(error, { unless: 'TypeError' }));
  };
};
