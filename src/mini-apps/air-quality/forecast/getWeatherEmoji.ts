const SUN = '☀️';

const EMOJI: Record<string, string> = {
  '01': SUN,
  '02': '🌤️',
  '03': '⛅',
  '04': '☁️',
  '09': '🌧️',
  '10': '🌦️',
  '11': '⛈️',
  '13': '❄️',
  '50': '🌫️',
};

/** The last character of a code, "d" or "n" for day or night, is ignored. Unknown codes show the sun. */
export const getWeatherEmoji = (code = '') => EMOJI[String(code).slice(0, 2)] ?? SUN;
