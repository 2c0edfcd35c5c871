import { distanceBetween, type Position } from '../../world/position';
import { seededRandom } from '../../world/random';

/** The usual air quality of these towns. Places in between get a mixture. */
const TOWNS: (Position & { aqi: number })[] = [
  { latitude: 13.7563, longitude: 100.5018, aqi: 92 },
  { latitude: 18.7883, longitude: 98.9853, aqi: 168 },
  { latitude: 16.4322, longitude: 102.8236, aqi: 118 },
  { latitude: 7.8804, longitude: 98.3923, aqi: 34 },
  { latitude: -6.2088, longitude: 106.8456, aqi: 139 },
  { latitude: -7.2756, longitude: 112.7521, aqi: 84 },
  { latitude: -8.6905, longitude: 115.2126, aqi: 38 },
];

const HOUR = 3_600_000;
const hourOf = (moment: Date) => Math.floor(moment.getTime() / HOUR);
/** Both countries roughly share this time zone. */
const localHour = (moment: Date) => (moment.getUTCHours() + 7) % 24;

/** A number from -1 to 1, always the same for one place, hour and `kind` of value. */
const variation = ({ latitude, longitude }: Position, hour: number, kind: number) =>
  seededRandom(Math.round(latitude * 50) * 7919 + Math.round(longitude * 50) * 104_729 + hour * 31 + kind)() * 2 - 1;

const usualAqi = (place: Position) => {
  const weighed = TOWNS.map(({ aqi, ...town }) => ({ aqi, weight: 1 / (distanceBetween(place, town) + 2) ** 2 }));
  const whole = weighed.reduce((sum, { weight }) => sum + weight, 0);
  return weighed.reduce((sum, { aqi, weight }) => sum + (aqi * weight) / whole, 0);
};

/** The air is worst in the morning's and the evening's traffic. */
const traffic = (moment: Date) => 1 + 0.12 * Math.cos(((localHour(moment) - 8) / 12) * 2 * Math.PI);

export const aqiAt = (place: Position, moment: Date) =>
  Math.max(5, Math.round(usualAqi(place) * traffic(moment) * (1 + 0.08 * variation(place, hourOf(moment), 1))));

const oneDecimal = (value: number) => Math.round(value * 10) / 10;

export const weatherAt = (place: Position, moment: Date) => {
  const warmth = Math.cos(((localHour(moment) - 14) / 24) * 2 * Math.PI);
  const hour = hourOf(moment);
  // Rain lasts for several hours.
  const rain = Math.max(0, Math.round(45 + 55 * variation(place, Math.floor(hour / 5), 2)) - 25);
  const sky = rain > 60 ? '11' : rain > 40 ? '09' : rain > 15 ? '10' : (['01', '02', '03', '04'][hour % 4] ?? '01');
  return {
    temperature: oneDecimal(30 - Math.abs(place.latitude) / 8 + 4 * warmth + variation(place, hour, 3)),
    humidity: Math.round(68 - 14 * warmth + rain / 6),
    pressure: 1009,
    windSpeed: oneDecimal(9 + 6 * variation(place, hour, 4)),
    windDirection: Math.round(180 + 170 * variation(place, Math.floor(hour / 4), 5)),
    rainProbability: rain,
    weatherIcon: `${sky}${localHour(moment) >= 6 && localHour(moment) < 18 ? 'd' : 'n'}`,
  };
};

/** Upper limits of fine dust (PM2.5), each with its AQI. */
const DUST = [
  [0, 0],
  [9, 50],
  [35.4, 100],
  [55.4, 150],
  [125.4, 200],
  [225.4, 300],
  [325.4, 500],
] as const;

/** The amount of fine dust that results in this AQI. */
const dustOf = (aqi: number) => {
  const above = Math.max(
    1,
    DUST.findIndex(([, end]) => aqi <= end),
  );
  const [fromDust, fromAqi] = DUST[above - 1] ?? DUST[0];
  const [toDust, toAqi] = DUST[above] ?? DUST[1];
  return fromDust + ((aqi - fromAqi) / (toAqi - fromAqi)) * (toDust - fromDust);
};

export const pollutantsOf = (aqi: number) => {
  const dust = dustOf(aqi);
  return {
    pm25: oneDecimal(dust),
    pm10: oneDecimal(dust * 1.6 + 6),
    o3: oneDecimal(18 + aqi / 6),
    no2: oneDecimal(7 + aqi / 9),
    so2: oneDecimal(1 + aqi / 60),
    co: Math.round((0.2 + aqi / 250) * 100) / 100,
  };
};

export const hoursAfter = (moment: Date, hours: number) => new Date((hourOf(moment) + hours) * HOUR);
