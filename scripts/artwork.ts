import { launchChromium } from '../journeys/support/chromium';

/** Draws the app's icons again: `npx tsx scripts/artwork.ts`. */
const FOLDER = 'src/assets/images';

/** A "T" with a cross at its side, on a field of 96 units. */
const mark = (letter: string, cross: string) => `
  <path d="M26 32h44M48 32v36" stroke="${letter}" stroke-width="11" stroke-linecap="round" />
  <path d="M68 56v16M60 64h16" stroke="${cross}" stroke-width="7" stroke-linecap="round" />`;

const COLOURED = mark('#338BFF', '#51C7FE');

type Picture = {
  size: number;
  /** Size of the visible part of the field: the larger it is, the smaller the mark. */
  field: number;
  content: string;
};

const PICTURES: Record<string, Picture> = {
  icon: { size: 1024, field: 96, content: `<rect width="96" height="96" fill="#fff" />${COLOURED}` },
  // Android crops the outer third of these, to a shape that depends on the phone.
  'icon-foreground': { size: 1024, field: 144, content: COLOURED },
  'icon-monochrome': { size: 1024, field: 144, content: mark('#fff', '#fff') },
  'notice-icon': { size: 96, field: 64, content: mark('#fff', '#fff') },
  'launch-mark': {
    size: 576,
    field: 96,
    content: `<rect width="96" height="96" rx="28" fill="#fff" />${COLOURED}`,
  },
  // Beside the QR code on shared screenshots.
  'icons/screenshot_logo': { size: 280, field: 84, content: `<rect width="96" height="96" fill="#fff" />${COLOURED}` },
  // Shown for clinics, packages and photos without a picture. It may be cropped to any shape.
  'bg/no_item_image': {
    size: 480,
    field: 96,
    content: `
      <linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">
        <stop stop-color="#D6E6F5" /><stop offset="1" stop-color="#E9F2FA" />
      </linearGradient>
      <rect width="96" height="96" fill="url(#sky)" />
      <path d="M48 68C36 59 28 52 28 42.5a10.5 10.5 0 0 1 20-4.7 10.5 10.5 0 0 1 20 4.7C68 52 60 59 48 68z" fill="#fff" />
      <path d="M48 42v13M41.5 48.5h13" stroke="#9CC7F5" stroke-width="4.5" stroke-linecap="round" />`,
  },
};

const draw = async () => {
  const browser = await launchChromium();
  for (const [name, { size, field, content }] of Object.entries(PICTURES)) {
    const page = await browser.newPage({ viewport: { width: size, height: size } });
    const start = (96 - field) / 2;
    await page.setContent(
      `<body style="margin:0"><svg width="${size}" height="${size}" viewBox="${start} ${start} ${field} ${field}" fill="none" style="display:block">${content}</svg>`,
    );
    await page.screenshot({ path: `${FOLDER}/${name}.png`, omitBackground: true });
    await page.close();
  }
  await browser.close();
};

draw();
