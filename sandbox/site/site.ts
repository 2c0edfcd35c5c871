/*
 * Serves the website pages that the app or a phone's browser may open. Fixed texts and articles
 * are looked up by slug, turned into paragraphs and wrapped by `siteFrame`, with a button that
 * leads back into the app. Shop URLs get a small script page instead, which sends the top window
 * to the app with the original URL in `link`. A short link takes two hops: /s/200101 redirects to
 * /packages/200101, which then opens the app.
 */
import { localizedHtml } from '../http/localizedHtml';
import { route } from '../http/router';
import { type LocalText, text } from '../world/LocalText';
import type { World } from '../world/world';
import { siteFrame } from './siteFrame';
import { sitePages } from './texts';

const PREFIX = { th: 'korvelle://', id: 'tavoro-id://' };
const appLink = ({ country }: World, path: string) => `${PREFIX[country]}${path}`;

/**
 * Joined with an empty string, because an array put straight into a template would show commas
 * between paragraphs.
 */
const paragraphs = (texts: LocalText[]) => texts.map((words) => `<p>${localizedHtml(words)}</p>`).join('');

/**
 * `siteFrame` takes no status, so its body and headers move into a new response with 404. Without
 * a link there is no button.
 */
const notFound = ({ country }: World) => {
  const title = text('This page is gone', 'ไม่พบหน้านี้', 'Halaman ini tidak ada');
  const { body, headers } = siteFrame({ title, language: country, content: '' });
  return new Response(body, { status: 404, headers });
};

const home = text('Back to Tavoro', 'กลับไปที่ Tavoro', 'Kembali ke Tavoro');
const packages = text('See packages', 'ดูแพ็กเกจ', 'Lihat paket');

/** A URL of the shop opens the app on that page, as on a phone that has the app. */
const openApp = () =>
  new Response(
    `<!doctype html><title>Tavoro</title><script>top.location.replace('/?link=' + encodeURIComponent(location.href))</script>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

/**
 * Short links depend on `packages` being in this list.
 */
const SHOP_PAGES = ['packages', 'clinics', 'branches', 'shop', 'tags', 'campaigns'] as const;

const surgerySteps = [
  text('Tell a nurse what hurts.', 'เล่าอาการให้พยาบาลฟัง', 'Ceritakan keluhan kepada perawat.'),
  text('Meet the surgeon that we find for you.', 'พบแพทย์ที่เราเลือกให้', 'Temui dokter bedah pilihan kami.'),
  text('Know the price before you decide.', 'ทราบราคาก่อนตัดสินใจ', 'Ketahui harga sebelum memutuskan.'),
];

export const siteRoutes = [
  route('GET', '/c/:slug', ({ world, params, url }) => {
    // The own-key check keeps a slug such as "constructor" from finding an inherited member of the
    // object.
    const found = Object.hasOwn(sitePages, params.slug) ? sitePages[params.slug] : undefined;
    if (!found) return notFound(world);
    // Only the presence of `in_app` counts, so `?in_app=0` gives the bare page too.
    return siteFrame({
      isBare: url.searchParams.has('in_app'),
      title: found.title,
      language: world.country,
      content: paragraphs(found.paragraphs),
      link: appLink(world, 'tab_home'),
      button: home,
    });
  }),

  route('GET', '/blog/:slug', ({ world, params }) => {
    const article = world.catalogue.articles.find(({ slug }) => slug === params.slug);
    if (!article) return notFound(world);
    // The picture goes by the article's `id`, but the button goes by its `pageId`.
    return siteFrame({
      title: article.title,
      language: world.country,
      content: `<img src="/pictures/${world.country}/article/${article.id}.svg" alt="">${paragraphs(article.paragraphs)}`,
      link: appLink(world, `category/details/${article.pageId}`),
      button: packages,
    });
  }),

  /** Shown on the app's surgery page, above the packages. */
  route('GET', '/surgeries', ({ world, url }) =>
    siteFrame({
      isBare: url.searchParams.has('in_app'),
      title: text('Surgery, with a nurse at your side', 'ผ่าตัดโดยมีพยาบาลเคียงข้าง', 'Operasi dengan perawat di sisi Anda'),
      language: world.country,
      content: `<img src="/pictures/${world.country}/room/2092-1.svg" alt=""><ol>${surgerySteps.map((step) => `<li><p>${localizedHtml(step)}</p></li>`).join('')}</ol><p><a href="tel:021234567">02 123 4567</a></p>`,
      link: 'line://ti/p/@vuduza',
      button: text('Write on LINE', 'แชทผ่าน LINE', 'Tulis di LINE'),
    }),
  ),

  ...SHOP_PAGES.map((kind) => route('GET', `/${kind}/:name`, openApp)),
  /** Short links: /s/200101 is a package. */
  route(
    'GET',
    '/s/:id',
    ({ params }) => new Response(null, { status: 302, headers: { location: `/packages/${params.id}` } }),
  ),
];
