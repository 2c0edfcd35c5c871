const svg = (size: string, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size}">${drawing}</svg>`;

const dots = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]
  .map((index) => {
    const [x, y] = [24 + (index % 4) * 16, 46 + Math.floor(index / 4) * 15];
    const color = index > 3 && index < 7 ? '#FF6B9D' : index === 9 ? '#338BFF' : '#D8E2E6';
    return `<circle cx="${x}" cy="${y}" r="5" fill="${color}"/>`;
  })
  .join('');

/** A month with marked days. */
const calendar = svg(
  '96 96',
  `<rect x="8" y="14" width="80" height="74" rx="14" fill="#fff" stroke="#FFD0E0" stroke-width="3"/><path d="M8 34V28a14 14 0 0114-14h52a14 14 0 0114 14v6z" fill="#FF6B9D"/><path d="M28 8v13M68 8v13" stroke="#B93A6B" stroke-width="6" stroke-linecap="round"/>${dots}`,
);

/** The example of a photo: a pad with a stain. */
const example = svg(
  '600 400',
  `<defs><linearGradient id="g" x2="0" y2="1"><stop offset="0" stop-color="#FDEAF1"/><stop offset="1" stop-color="#F8CBDB"/></linearGradient></defs><rect width="600" height="400" fill="url(#g)"/><rect x="90" y="110" width="420" height="180" rx="90" fill="#fff" stroke="#F2B6CB" stroke-width="6"/><rect x="150" y="150" width="300" height="100" rx="50" fill="#FDF6F8"/><path d="M250 190c20-25 70-30 100-10s30 45-5 52-115-12-95-42z" fill="#F3ECC9"/><path d="M285 196c14-10 34-8 42 2" stroke="#fff" stroke-width="7" stroke-linecap="round" fill="none"/>`,
);

export const cdnPictures: Record<string, string> = {
  'menstrual-cycle-tracker-calendar.png': calendar,
  'example-vaginal-discharge-v4.png': example,
};
