/*
 * Answers requests for the scanner's pictures by looking up a drawing function by file name and
 * wrapping the shapes it returns in an SVG of 400 by 400 pixels. Nothing is drawn until its
 * address is asked for.
 */
import { file } from '../../http/replies';
import { route } from '../../http/router';
import { demoFace, icons } from './icons';

/**
 * The demo face is spread in last, so it would win over an icon of the same name.
 */
const drawings: Record<string, () => string> = { ...icons, 'demo-ai-scan-v4': demoFace };

/** The face scanner's own pictures, at their addresses of the content host. */
export const scannerPictureRoutes = [
  route('GET', '/cdn/face-skin-scanner-mini-app/:file', ({ params }) => {
    // Only the last extension is cut off, so 'demo-ai-scan-v4.png' and 'demo-ai-scan-v4.jpg' both
    // find the demo face and both get SVG. The Map matters: on a plain object a name such as
    // 'toString' would find a method that objects inherit, while here it finds nothing and ends in
    // the 404.
    const drawing = new Map(Object.entries(drawings)).get(params.file.replace(/\.\w+$/, ''))?.();
    return drawing
      ? file(
          `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">${drawing}</svg>`,
          'image/svg+xml',
        )
      : new Response('No such picture', { status: 404 });
  }),
];
