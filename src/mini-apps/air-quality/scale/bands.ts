import { isKnown } from '@/base/numberFormatter';
import { colors } from '@/elements/theme';

/**
 * The US AQI scale, from clean to hazardous air. Everything that depends on the air quality, such as colours, texts and tips, is
 * looked up here.
 */
export const bands = [
  {
    id: 'good',
    upTo: 50,
    range: '0-50',
    color: colors.aqiGood,
    gradient: [colors.aqiGoodGradientStart, colors.aqiGoodGradientEnd],
    haze: 0.48,
    tips: [
      { id: 'good_exercise', sign: '🏃' },
      { id: 'good_windows', sign: '🪟' },
    ],
  },
  {
    id: 'moderate',
    upTo: 100,
    range: '51-100',
    color: colors.aqiModerate,
    gradient: [colors.aqiModerateGradientStart, colors.aqiModerateGradientEnd],
    haze: 0.72,
    tips: [
      { id: 'moderate_cautious', sign: '😷' },
      { id: 'moderate_normal', sign: '🏃' },
    ],
  },
  {
    id: 'sensitive',
    upTo: 150,
    range: '101-150',
    color: colors.aqiUnhealthySG,
    gradient: [colors.aqiUnhealthySGGradientStart, colors.aqiUnhealthySGGradientEnd],
    haze: 0.85,
    tips: [
      { id: 'sensitive_limit', sign: '⚠️' },
      { id: 'sensitive_mask', sign: '😷' },
      { id: 'sensitive_indoors', sign: '🏠' },
    ],
  },
  {
    id: 'unhealthy',
    upTo: 200,
    range: '151-200',
    color: colors.aqiUnhealthy,
    gradient: [colors.aqiUnhealthyGradientStart, colors.aqiUnhealthyGradientEnd],
    haze: 0.92,
    tips: [
      { id: 'unhealthy_avoid', sign: '🚫' },
      { id: 'unhealthy_mask', sign: '😷' },
      { id: 'unhealthy_purifier', sign: '💨' },
    ],
  },
  {
    id: 'very_unhealthy',
    upTo: 300,
    range: '201-300',
    color: colors.aqiVeryUnhealthy,
    gradient: [colors.aqiVeryUnhealthyGradientStart, colors.aqiVeryUnhealthyGradientEnd],
    haze: 0.96,
    tips: [
      { id: 'very_unhealthy_stay', sign: '⛔' },
      { id: 'very_unhealthy_air', sign: '💨' },
      { id: 'very_unhealthy_health', sign: '🏥' },
    ],
  },
  {
    id: 'hazardous',
    upTo: Infinity,
    range: '301-500',
    color: colors.aqiHazardous,
    gradient: [colors.aqiHazardousGradientStart, colors.aqiHazardousGradientEnd],
    haze: 0.98,
    tips: [
      { id: 'hazardous_stay', sign: '☠️' },
      { id: 'hazardous_emergency', sign: '🏥' },
      { id: 'hazardous_evacuate', sign: '📞' },
    ],
  },
] as const;

export type Band = (typeof bands)[number];

/** `NaN` counts as the worst band: a faulty value must not send anybody outside. */
export const bandOf = (aqi: number): Band => bands.find(({ upTo }) => aqi <= upTo) ?? bands[5];

/** For forecasts and stations without a value. */
const UNKNOWN_COLOR = '#999999';

/** A missing value is grey. Unlike in `bandOf`, it doesn't count as the worst air. */
export const colorOf = (aqi: number | undefined) => (isKnown(aqi) ? bandOf(aqi).color : UNKNOWN_COLOR);

/** White text isn't readable on the yellow of the moderate band. */
export const isOnYellow = (aqi: number) => bandOf(aqi).id === 'moderate';
