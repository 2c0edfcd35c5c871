/*
 * Answers requests for pictures with SVG: the file name without its extension is looked up among
 * the squares, then among the portraits, and an unknown name gets a not-found answer.
 */
import { file, notFound } from '../../http/responses';
import { route } from '../../http/router';
import { demoFace, icons } from './icons';
import { photos } from './photos';
import { skinIcons } from './skinIcons';

const svg = (height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="${height * 2}" viewBox="0 0 200 ${height}">${drawing}</svg>`;

/**
 * For equal names the later source wins, so skinIcons replaces entries of icons.
 */
const squares = new Map(Object.entries({ ...icons, ...skinIcons, 'demo-ai-scan-v4': demoFace }));
const portraits = new Map(Object.entries(photos));

/**
 * Portraits are drawn at 400 by 500, so half their size fills the view of 200 by 250.
 */
const draw = (name: string) => {
  const [square, photo] = [squares.get(name), portraits.get(name)];
  if (square) return svg(200, square());
  return photo && svg(250, `<g transform="scale(.5)">${photo()}</g>`);
};

/** The face scanner's pictures, at the paths that they have on the CDN. */
export const scannerPictureRoutes = [
  route('GET', '/cdn/face-skin-scanner-mini-app/:file', ({ params }) => {
    const drawing = draw(params.file.replace(/\.\w+$/, ''));
    return drawing ? file(drawing, 'image/svg+xml') : notFound('picture');
  }),
];
