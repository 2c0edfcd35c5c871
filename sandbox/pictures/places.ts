/*
 * Builds the inside and the front of a clinic as strings of SVG shapes for an 800 by 600 canvas;
 * the caller adds the outer svg element. Small functions draw single objects, and room and
 * storefront place them and choose colours and variants with numbers from the brush's chance.
 * Those numbers are drawn in the order of evaluation, so a new draw in the middle changes the ones
 * after it.
 */
import { pick } from '../world/random';
import { darker, lighter, mix } from './colors';
import { drawText } from './drawText';
import type { Brush } from './scenes';

/**
 * The origin is the middle of the pot's base, so floor is the line it stands on, and a larger size
 * makes it grow upwards from there. At size 1 the leaves reach 120 above it.
 */
const plant = (x: number, floor: number, size: number) =>
  `<g transform="translate(${x} ${floor}) scale(${size})"><path d="M0-40C-30-60-34-96-26-116-4-104 6-74 2-42zM2-40C0-78 14-110 40-120c10 30-8 62-34 82zM0-38c-22-6-44-26-46-50 26-2 42 20 48 46z" fill="#6fae78"/><path d="M2-40C0-78 14-110 40-120M0-38c-22-6-44-26-46-50" stroke="#4d8b5c" stroke-width="2.5" fill="none"/><path d="M-22-42h44l-6 42h-32z" fill="#e9e2d8"/></g>`;

/**
 * The cord hangs from the top edge and the shade takes the next 30 units. With length 40 the shade
 * ends at y 70, and its light widens to 160 at y 220.
 */
const lamp = (x: number, length: number, color: string) =>
  `<path d="M${x} 0v${length}" stroke="#6b7480" stroke-width="3"/><path d="M${x - 34} ${length + 30}c0-40 68-40 68 0z" fill="${color}"/><path d="M${x - 34} ${length + 30}l-46 150h160l-46-150z" fill="#fff" opacity=".13"/>`;

/**
 * This and the next three share one signature, so that room can pick any of them. Each sets its
 * own position, with its base below the floor's edge at y 470.
 */
const dentalChair = (color: string) =>
  `<g transform="translate(440 300)"><path d="M-20 180h150v14H-20z" fill="#aeb9c4"/><path d="M40 120h26v64H40z" fill="#c5ced7"/><path d="M-130 96c60 8 120 8 190-8l70-96 32 20-72 116c-6 10-16 16-28 16h-176c-30 0-36-44-16-48z" fill="${color}"/><path d="M118-30l40-30 20 26-40 34z" fill="${darker(color, 0.15)}"/><path d="M-190-120h110l30 60" stroke="#c5ced7" stroke-width="10" fill="none" stroke-linecap="round"/><circle cx="-48" cy="-52" r="22" fill="#fff" stroke="#c5ced7" stroke-width="6"/></g>`;

const treatmentBed = (color: string) =>
  `<g transform="translate(300 330)"><rect x="0" y="40" width="330" height="46" rx="20" fill="${color}"/><rect x="8" y="12" width="92" height="36" rx="16" fill="#fff"/><path d="M120 38h200v26H120z" fill="#fff" opacity=".85"/><path d="M36 86v82M294 86v82M36 132h258" stroke="#b08d68" stroke-width="11" stroke-linecap="round"/></g>`;

const sofa = (color: string) =>
  `<g transform="translate(270 330)"><rect x="20" y="0" width="330" height="110" rx="28" fill="${darker(color, 0.1)}"/><rect x="0" y="52" width="370" height="84" rx="26" fill="${color}"/><path d="M185 56v70" stroke="${darker(color, 0.2)}" stroke-width="3"/><rect x="46" y="24" width="74" height="62" rx="14" fill="#fff" opacity=".85" transform="rotate(-8 80 60)"/><path d="M40 136v28M330 136v28" stroke="#8a6f55" stroke-width="11" stroke-linecap="round"/></g>`;

/**
 * The shoulders end at y 24, just 2 units into the worktop that begins at 22, so the person seems
 * to sit behind the desk although painted after it.
 */
const desk = (color: string) =>
  `<g transform="translate(250 310)"><path d="M0 40h390v140H0z" fill="${color}"/><path d="M-14 22h418v22H-14z" fill="#fff"/><path d="M30 70h330" stroke="#fff" stroke-opacity=".35" stroke-width="5"/><path d="M120-50h96v62h-96zM158 12h20v12h-20z" fill="#3a4756"/><path d="M126-44h84v50h-84z" fill="#dbe8f2"/><circle cx="300" cy="-60" r="28" fill="#f0c7a3"/><path d="M270-64c0-44 60-44 60 0-16-16-44-16-60 0z" fill="#33282a"/><path d="M252 24c0-40 20-54 48-54s48 14 48 54z" fill="#fff"/></g>`;

/** A room of a clinic, 800 by 600, with random furniture and colours. */
export const room = ({ color, accent, chance }: Brush) => {
  const wall = lighter(mix(color, '#f3ece2', 0.55), 0.5 + chance() * 0.25);
  const floor = pick(['#e4d3bd', '#d9dee3', '#d8c3a5', '#cfd8d2'], chance());
  const sky = pick(['#cfe8f7', '#fbe3c9', '#dcefe0'], chance());
  // The window is 200 wide, so it ends at 380 at most, clear of the lamp's light, which begins at
  // 390 or further right.
  const windowX = 60 + chance() * 120;
  // The first draw picks a function, which is called at once with a colour that the second draw
  // mixes.
  const furniture = pick([dentalChair, treatmentBed, sofa, desk], chance())(mix(color, accent, chance() * 0.6));
  const picture = `<g transform="translate(${540 + chance() * 60} ${110 + chance() * 50})"><rect width="120" height="92" rx="5" fill="#fff"/><rect x="10" y="10" width="100" height="72" fill="${lighter(accent, 0.6)}"/><circle cx="${40 + chance() * 40}" cy="46" r="22" fill="${lighter(color, 0.25)}"/></g>`;
  // Painted from back to front: the rug has to come before the furniture that stands on it.
  return `<rect width="800" height="600" fill="${wall}"/><path d="M0 470h800v130H0z" fill="${floor}"/><path d="M0 462h800v10H0z" fill="#fff" opacity=".8"/>
<g transform="translate(${windowX} 90)"><rect width="200" height="250" rx="6" fill="#fff"/><rect x="10" y="10" width="180" height="230" fill="${sky}"/><path d="M10 190c40-50 70-26 90-40s50-34 90-8v98H10z" fill="#a9cfa8"/><path d="M100 10v230M10 120h180" stroke="#fff" stroke-width="8"/></g>
${picture}${lamp(470 + chance() * 60, 40 + chance() * 40, mix(accent, '#ffffff', 0.2))}<ellipse cx="450" cy="520" rx="270" ry="34" fill="${lighter(accent, 0.55)}" opacity=".8"/>${furniture}${plant(690 + chance() * 50, 530, 0.9 + chance() * 0.4)}`;
};

/** The front of a branch, 800 by 600, with the brand's name over the door. */
export const storefront = ({ color, accent, chance }: Brush, name: string) => {
  const walls = pick(['#f6efe6', '#eef2f5', '#f3e7df', '#e9efe8'], chance());
  const sky = pick(['#bfe2f6', '#fbd9b8', '#cfe7f2'], chance());
  const doorX = pick([180, 340, 500], chance());
  // The board behind the name is 628 wide, so a limit of 620 keeps the lettering on it.
  const sign = drawText(name, { x: 400, y: 222, size: 34, width: 620, anchor: 'middle' });
  // Door and panes are both 120 wide. With the door at 340, the panes at 270 and 430 are 70 and 90
  // away and would overlap it, so only 110 and 590 stay. Each of the three door positions leaves
  // two panes.
  const panes = [110, 270, 430, 590]
    .filter((x) => Math.abs(x - doorX) > 90)
    .map(
      (x) =>
        `<rect x="${x}" y="280" width="120" height="180" rx="5" fill="${lighter(color, 0.78)}"/><path d="M${x + 14} 440l70-150h24l-70 150z" fill="#fff" opacity=".5"/>`,
    );
  return `<rect width="800" height="600" fill="${sky}"/><g fill="#fff" opacity=".8"><ellipse cx="${120 + chance() * 200}" cy="70" rx="70" ry="18"/><ellipse cx="${480 + chance() * 200}" cy="44" rx="90" ry="20"/></g>
<path d="M0 500h800v100H0z" fill="#c9cfd5"/><path d="M0 500h800v12H0z" fill="#e8ecef"/><rect x="70" y="110" width="660" height="392" fill="${walls}"/><rect x="56" y="96" width="688" height="24" rx="6" fill="${darker(color, 0.25)}"/>
<rect x="86" y="168" width="628" height="84" rx="10" fill="${color}"/>${sign.drawing}${panes.join('')}
<rect x="${doorX}" y="280" width="120" height="222" rx="5" fill="${mix(color, accent, 0.4)}"/><rect x="${doorX + 14}" y="294" width="92" height="150" rx="4" fill="${lighter(color, 0.85)}"/><circle cx="${doorX + 100}" cy="464" r="6" fill="#fff"/>${plant(doorX - 26, 508, 0.8)}${plant(doorX + 150, 508, 0.8)}`;
};
