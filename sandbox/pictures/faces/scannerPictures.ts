import { file } from '../../http/replies';
import { route } from '../../http/router';
import { scannerIcons } from './scannerIcons';
import { scannerPhotos } from './scannerPhotos';

/** Icons are named ".png" there and photos ".jpg", but for the one that is scanned on the scanner's first page. */
const pictures = new Map<string, () => string>([
  ...Object.entries(scannerIcons).map(([name, draw]) => [`${name}.png`, draw] as const),
  ...Object.entries(scannerPhotos).map(
    ([name, draw]) => [`${name}.${name.startsWith('demo') ? 'png' : 'jpg'}`, draw] as const,
  ),
]);

export const scannerPictureRoutes = [
  route('GET', '/cdn/face-skin-scanner-mini-app/:file', ({ params }) => {
    const draw = pictures.get(params.file);
    return draw ? file(draw(), 'image/svg+xml') : new Response('No such picture', { status: 404 });
  }),
];
