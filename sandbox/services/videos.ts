import { page } from '../http/page';
import { notFound } from '../http/responses';
import { type Call, route } from '../http/router';
import { videoIdsOf } from '../world/catalogue/videos';

const SECONDS = 20;

/** The video "200101_vid2" shows the package's picture "200101-vid2". */
const stillOf = ({ world, url, params }: Call<'id'>) =>
  world.catalogue.packages.some((pkg) => videoIdsOf(pkg).includes(params.id))
    ? `${url.origin}/pictures/en/shot/${params.id.replace('_', '-')}.svg`
    : undefined;

const message = (title: string, text: string) =>
  page({
    title,
    language: 'en',
    style:
      'body { display: grid; place-content: center; height: 100vh; background: #000; color: #fff; text-align: center }',
    body: `<h1>${title}</h1><p>${text}</p>`,
  });

const clip = (picture: string, isPlaying: boolean, hasControls: boolean) =>
  page({
    title: 'Video',
    language: 'en',
    style: `
  body { height: 100vh; overflow: hidden; background: #000; color: #fff }
  body:not(.playing) * { animation-play-state: paused !important }
  img { width: 100%; height: 100%; object-fit: contain; animation: film ${SECONDS}s ease-in-out infinite }
  time { position: fixed; right: 14px; bottom: 12px; padding: 1px 8px; border-radius: 4px; background: #000a; font-size: 13px }
  hr { position: fixed; left: 0; bottom: 0; width: 100%; height: 4px; border: 0; background: #f03; transform-origin: left; animation: played ${SECONDS}s linear infinite }
  @keyframes film { 25% { transform: scale(1.3) rotate(3deg) } 50% { transform: translateX(-9%) scale(1.55) } 75% { transform: translateY(6%) scale(1.25) rotate(-3deg) } }
  @keyframes played { from { transform: scaleX(0) } }`,
    body: `<body class="${isPlaying ? 'playing' : ''}" onclick="this.classList.toggle('playing')">
<img src="${picture}" alt=""><time>0:00</time>${hasControls ? '<hr>' : ''}
<script>
  let seconds = 0;
  setInterval(() => {
    if (!document.body.classList.contains('playing')) return;
    seconds = (seconds + 1) % ${SECONDS};
    document.querySelector('time').textContent = '0:' + String(seconds).padStart(2, '0');
  }, 1000);
</script>`,
  });

/** The video service: its players and its preview pictures. */
export const videoRoutes = [
  route('GET', '/embed/:id', (call) => {
    // The real service plays no video without a referrer.
    if (!call.request.headers.get('referer')) return message('Error 153', 'Video player configuration error');
    const picture = stillOf(call);
    if (!picture) return message('Video unavailable', 'This video is private or was removed');
    const { searchParams } = call.url;
    return clip(picture, searchParams.get('autoplay') === '1', searchParams.get('controls') !== '0');
  }),
  route('GET', '/vi/:id/:file', (call) => {
    const picture = stillOf(call);
    return picture ? Response.redirect(picture) : notFound('video');
  }),
];
