/*
 * Answers GET requests for /pictures/:lang/:kind/:file with SVG text made on the spot. The kind
 * selects a function in drawings, which finds its subject by key, makes a Brush and joins the
 * layers, often through still, wide or tall. The brush carries one chance function that the
 * helpers of a picture share, so the order of their calls is part of the result. Where layers are
 * joined, the later string lies on top.
 */
import { file, notFound } from '../http/responses';
import { type Call, route } from '../http/router';
import { requireById, requireFound } from '../marketplace/ApiError';
import { createView, type View } from '../marketplace/view';
import { categoryBanners, homeBanners, homeCards, surgerySlides } from '../world/catalogue/banners';
import { brandOf, tagOf } from '../world/catalogue/lookup';
import type { Banner, Scene } from '../world/catalogue/types';
import { seededRandom } from '../world/random';
import { backdrop, poster } from './backdrops';
import { drawText, letteringStyle } from './drawText';
import { logo } from './logo';
import { room, storefront } from './places';
import { readingPictureRoutes } from './readingPictures';
import { type Brush, scenes } from './scenes';

/**
 * The viewBox equals the size, so one drawing unit is one pixel at natural size. The lettering
 * style is added only to drawings that hold a text element.
 */
const svg = (width: number, height: number, drawing: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing.includes('<text') ? letteringStyle() : ''}${drawing}</svg>`;

const ACCENTS = ['#ffb454', '#5ad0c0', '#ff8f6b', '#7fb2ff', '#f28cb1', '#9ccf6a'];

/**
 * The remainder of the seed chooses the accent: seed 8 gives index 2, '#ff8f6b'. A seed without a
 * matching index, such as NaN from a key that is no number, gets the fallback.
 */
const brush = (seed: number, color: string): Brush => {
  const chance = seededRandom(seed);
  return { color, accent: ACCENTS[seed % ACCENTS.length] ?? '#ffb454', chance };
};

/** Draws a scene with its middle at (x, y), each time with another rotation and size, and sometimes mirrored. */
const placed = (scene: Scene, paint: Brush, x: number, y: number, size: number) => {
  // With chance between 0 and 1, the turn stays within 5 degrees either way. These draws come
  // before those of the scene itself, so adding or moving one changes what follows.
  const turn = (paint.chance() - 0.5) * 10;
  const scale = (size / 200) * (0.94 + paint.chance() * 0.12);
  const side = paint.chance() < 0.5 ? scale : -scale;
  // SVG applies this list from right to left. The middle of the 200 by 200 scene goes to the
  // origin first, so that mirroring, scaling and turning happen around it, and only then does it
  // move to (x, y).
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${side} ${scale}) translate(-100 -100)">${scenes[scene](paint)}</g>`;
};

/**
 * Puts one scene on a backdrop, slightly below the middle and at 92 percent of the shorter side.
 * At 800 by 450 that is a size of 414, centred at (400, 238.5).
 */
const still = (scene: Scene, paint: Brush, width: number, height: number) =>
  svg(
    width,
    height,
    backdrop(paint, width, height) + placed(scene, paint, width / 2, height * 0.53, Math.min(width, height) * 0.92),
  );

/** A banner with text on the left and a scene on the right. */
const wide = (
  view: View,
  { id, scene, color, title, note }: Pick<Banner, 'id' | 'scene' | 'color' | 'title' | 'note'>,
  ratio: number,
) => {
  // The width is fixed and the ratio sets the height: 2.43 gives 329 and 2.5 gives 320.
  const [width, height] = [800, Math.round(800 / ratio)];
  const paint = brush(id, color);
  const heading = drawText(view.text(title), { x: 44, y: height * 0.36, size: 44, width: 465 });
  // Needs heading.next, so the heading has to be laid out first.
  const line = drawText(view.text(note), { x: 44, y: heading.next + 2, size: 26, width: 430 });
  return svg(
    width,
    height,
    `${poster(paint, width, height)}${placed(scene, paint, width * 0.79, height * 0.52, height * 0.86)}${heading.drawing}<g opacity=".9">${line.drawing}</g>`,
  );
};

/** A card with text above and a scene below. */
const tall = (view: View, { id, scene, color, title }: Banner) => {
  const paint = brush(id, color);
  const heading = drawText(view.text(title), { x: 120, y: 46, size: 27, width: 210, anchor: 'middle' });
  return svg(240, 264, `${poster(paint, 240, 264)}${placed(scene, paint, 120, 166, 172)}${heading.drawing}`);
};

/**
 * Joined once, when the module loads. Banners are looked up by id alone, so an id has to stand for
 * one banner across these sources.
 */
const allBanners = [
  ...homeBanners,
  ...surgerySlides,
  ...Object.values(homeCards).flat(),
  ...Object.values(categoryBanners).flatMap(({ carousel, product_feed }) => [...carousel, ...product_feed]),
];

const requireBanner = (key: string) => requireById(allBanners, Number(key), 'Picture');

/**
 * Turns a key into a whole number from 0 to 1,000,002, fit for choosing by remainder. 'a' gives 7
 * * 31 + 97 = 314, and 'ab' gives 314 * 31 + 98 = 9832. An empty key leaves 7.
 */
const seedOf = (key: string) => [...key].reduce((seed, letter) => (seed * 31 + letter.charCodeAt(0)) % 1_000_003, 7);

const ICONS: Record<string, [Scene, string]> = {
  'dental-clinics': ['tooth', '#2E9BD6'],
  beauty: ['face', '#E58FB0'],
  'medical-aesthetics': ['bottle', '#B98B4E'],
  'health-checkup': ['heart', '#2F8FDD'],
  surgeries: ['hospital', '#2D5E9E'],
  pharmacy_chat: ['bottle', '#2BA38B'],
  prescription: ['shield', '#7B68B5'],
};

/** The pictures by kind, which is the first part of their URL. The second part is the `key`. */
const drawings: Record<string, (view: View, key: string) => string> = {
  package: ({ world }, key) => {
    const pkg = requireById(world.catalogue.packages, Number(key), 'Picture');
    const { scene, color } = tagOf(world, pkg);
    const paint = brush(pkg.id, color);
    // Ids divisible by three keep the accent of their seed, and the others take the brand's
    // colour: 200103 keeps it, 200101 doesn't. The copied brush still shares the same chance
    // function.
    return still(scene, pkg.id % 3 === 0 ? paint : { ...paint, accent: brandOf(world, pkg).color }, 600, 600);
  },
  /** Further pictures of a package: "200101-3". */
  shot: ({ world }, key) => {
    // The dash is part of the match, so that a package 2001 isn't found for the key 200101-3.
    const { color } = brandOf(world, requireFound(world.catalogue.packages.find(({ id }) => key.startsWith(`${id}-`))));
    const seed = seedOf(key);
    // The whole key makes the seed, so shots of one package vary: 200101-3 gives 905007, remainder
    // 2, a face, and 200101-4 gives 905008, a shield.
    const scene = (['smile', 'hospital', 'face', 'shield', 'heart'] as const)[seed % 5] ?? 'smile';
    return still(scene, brush(seed, color), 600, 600);
  },
  offer: (view, key) => {
    const pkg = requireById(view.world.catalogue.packages, Number(key), 'Picture');
    const { scene } = tagOf(view.world, pkg);
    const { color, name } = brandOf(view.world, pkg);
    return wide(view, { id: pkg.id, scene, color, title: pkg.name, note: name }, 2.43);
  },
  logo: ({ world }, key) => svg(200, 200, logo(requireById(world.catalogue.brands, Number(key), 'Picture'))),
  room: ({ world }, key) => {
    const brand = world.catalogue.brands.find(({ id }) => key.startsWith(String(id)));
    // A key that begins with no brand id still gets a room, in the fallback blue, whereas shot
    // requires its package.
    return svg(800, 600, room(brush(seedOf(key), brand?.color ?? '#5AB4E5')));
  },
  branch: (view, key) => {
    const branch = requireById(view.world.catalogue.branches, Number(key), 'Picture');
    const { color, name } = brandOf(view.world, branch);
    return svg(800, 600, storefront(brush(branch.id, color), view.text(name)));
  },

  banner: (view, key) => wide(view, requireBanner(key), 2.43),
  slide: (view, key) => wide(view, requireBanner(key), 2.5),
  card: (view, key) => tall(view, requireBanner(key)),
  tag: ({ world }, key) => {
    const { id, scene, color } = requireFound(world.catalogue.categoryTags.find((tag) => tag.id === Number(key)));
    return still(scene, brush(id, color), 300, 300);
  },
  icon: (_, key) => {
    const [scene, color] = ICONS[key] ?? ['heart', '#338BFF'];
    return svg(200, 200, scenes[scene](brush(seedOf(key), color)));
  },
  article: ({ world }, key) => {
    const { id, scene } = requireFound(world.catalogue.articles.find((article) => article.id === Number(key)));
    // The factor 17 sets the accent apart from the main colour, which follows the plain id.
    // Article 4 has colour index 4 and, from seed 68, accent index 2. Ids divisible by three get
    // the same entry for both.
    return still(scene, brush(id * 17, ACCENTS[id % ACCENTS.length] ?? '#5AB4E5'), 800, 450);
  },
  review: (_, key) => still('smile', brush(Number(key), ACCENTS[Number(key) % 6] ?? '#5AB4E5'), 600, 600),
  gift: (_, key) => {
    const paint = brush(Number(key), '#ff8f6b');
    const box = `<rect x="60" y="62" width="120" height="80" rx="8" fill="#fff"/><rect x="52" y="46" width="136" height="28" rx="7" fill="${paint.color}"/><path d="M112 46h16v96h-16z" fill="${paint.accent}"/><path d="M120 46c-34-4-44-34-24-38 16-2 22 20 24 38 2-18 8-40 24-38 20 4 10 34-24 38z" fill="none" stroke="${paint.accent}" stroke-width="9"/>`;
    return svg(240, 152, backdrop(paint, 240, 152) + box);
  },

  splash: (view, key) => {
    const colors = ['#1C7FBF', '#E07A3F', '#4E7F48', '#7B68B5', '#2B8CB0'];
    // Scene and colour use the same remainder, so they form fixed pairs: key 7 gives the heart
    // with '#4E7F48'.
    const scene = (['smile', 'leaf', 'heart', 'eye', 'bottle'] as const)[Number(key) % 5] ?? 'heart';
    const paint = brush(Number(key), colors[Number(key) % 5] ?? '#1C7FBF');
    const words = { en: 'Feel good today', th: 'วันนี้รู้สึกดีได้', id: 'Merasa baik hari ini' };
    const heading = drawText(view.text(words), { x: 390, y: 330, size: 76, width: 640, anchor: 'middle' });
    return svg(780, 1688, poster(paint, 780, 1688) + placed(scene, paint, 390, 880, 600) + heading.drawing);
  },
  discover: (_, key) => {
    const paint = brush(Number(key), '#FF8F5A');
    // Both scenes are made before the backdrop and so take their draws from chance first, although
    // the backdrop lies underneath.
    const [left, right] = [placed('face', paint, 200, 220, 300), placed('tooth', paint, 590, 200, 260)];
    return svg(800, 380, backdrop(paint, 800, 380) + left + right);
  },
  strip: (view, key) => {
    const { id, scene, colors, title, subheader } = requireHighlight(view, key);
    return wide(view, { id, scene, color: colors[2], title, note: subheader }, 2.39);
  },
  section: (view, key) => {
    // The key is the id of a section, so the highlight is found through its sections. Adding both
    // ids gives the sections of one highlight different seeds.
    const { id, scene, colors } = requireFound(
      view.world.catalogue.highlights.find(({ sections }) => sections.some((section) => section.id === Number(key))),
    );
    return still(scene, brush(Number(key) + id, colors[0]), 400, 672);
  },
  introduction: (view, key) => {
    const { id, scene, colors, subheader, description } = requireHighlight(view, key);
    const paint = brush(id, colors[2]);
    const heading = drawText(view.text(subheader), { x: 390, y: 150, size: 54, width: 640, anchor: 'middle' });
    const text = drawText(view.text(description), {
      x: 390,
      y: heading.next + 20,
      size: 34,
      width: 600,
      anchor: 'middle',
    });
    return svg(
      780,
      900,
      poster(paint, 780, 900) + placed(scene, paint, 390, 640, 420) + heading.drawing + text.drawing,
    );
  },
  /** Without a background: the page has its own. */
  hero: (view, key) => {
    const { id, scene, colors } = requireHighlight(view, key);
    return svg(400, 400, placed(scene, brush(id, colors[0]), 200, 200, 370));
  },
};

/**
 * Can stand below drawings because the functions there run only on a request, after the module has
 * loaded.
 */
const requireHighlight = ({ world }: View, key: string) =>
  requireById(world.catalogue.highlights, Number(key), 'Picture');

const draw = ({ params, world, url }: Call<'lang' | 'kind' | 'file'>) => {
  // Only own properties count, so a kind such as toString gets the not-found answer and not an
  // inherited function.
  const drawing = Object.hasOwn(drawings, params.kind) ? drawings[params.kind] : undefined;
  if (!drawing) return notFound('picture');
  const address = new URL(url);
  // The language in the path replaces any lang in the query. This has to happen before the view is
  // made from the address.
  address.searchParams.set('lang', params.lang);
  return file(drawing(createView(world, address), params.file.replace(/\.svg$/, '')), 'image/svg+xml');
};

export const pictureRoutes = [...readingPictureRoutes, route('GET', '/pictures/:lang/:kind/:file', draw)];
