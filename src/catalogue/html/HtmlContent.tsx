import RenderHtml, { defaultSystemFonts, type MixedStyleDeclaration } from 'react-native-render-html';
import { DEVICE_WIDTH, HIDE_ELEMENT_CLASSNAME, SITE_URL } from '@/base/config';
import { fontFamily } from '@/elements/fontStyles';
import { moderateScale } from '@/elements/scaling';
import { colors } from '@/elements/theme';
import { reportError } from '@/platform/errorReports/reportError';
import { openLink } from '@/platform/links/links';
import { cleanHtml } from './cleanHtml';

const LINE_HEIGHT_BASE = moderateScale(20.4);

const WIDTH = DEVICE_WIDTH - 24;
const IGNORED_TAGS = ['script', 'iframe', 'style', 'button', 'svg'];

type Styles = Record<string, MixedStyleDeclaration>;

export type HtmlTextProps = {
  text: string | undefined;
  textPrimaryColor?: string;
  textSecondaryColor?: string;
  textLinkColor?: string;
};

/** Elements that the website marks as hidden in the app. */
const isHidden = (node: object) =>
  'attribs' in node && String((node.attribs as Record<string, string>).class ?? '').includes(HIDE_ELEMENT_CLASSNAME);

const regular = { fontFamily: fontFamily('regular') };
/** Medium is a font file of its own: a bold `fontWeight` would thicken it once more. */
const medium = { fontFamily: fontFamily('medium'), fontWeight: 'normal' } as const;
const fonts = [...defaultSystemFonts, regular.fontFamily, medium.fontFamily];
/** The renderer looks up single font names: a family with fallbacks, e.g. for emoji, is found by its first name. */
const families = {
  serif: regular.fontFamily,
  'sans-serif': regular.fontFamily,
  monospace: regular.fontFamily,
  ...Object.fromEntries([regular, medium].map(({ fontFamily: family }) => [family.split(',')[0], family])),
};

const tagStyles = (primary: string, link: string): Styles => {
  const heading = { ...medium, color: primary, fontSize: moderateScale(14), lineHeight: LINE_HEIGHT_BASE };
  const bold = { ...medium, color: primary };
  const block = { marginHorizontal: 16, paddingLeft: 12 };
  return {
    ...Object.fromEntries(
      ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((tag) => [tag, { ...heading, paddingHorizontal: 16 }]),
    ),
    p: { paddingHorizontal: 16 },
    ul: block,
    table: block,
    ol: { marginLeft: 19, marginRight: 16, paddingLeft: 10 },
    li: { paddingLeft: 4 },
    a: { color: link },
    strong: bold,
    b: bold,
    img: { width: '100%' },
  };
};

const followLink = (_: unknown, address: string) => {
  openLink(address).catch(reportError);
};

export const HtmlContent = ({
  text = '',
  textPrimaryColor = colors.textPrimary,
  textSecondaryColor = colors.textSecondary,
  textLinkColor = colors.textBrand,
}: HtmlTextProps) => (
  <RenderHtml
    source={{ html: cleanHtml(text), baseUrl: SITE_URL }}
    contentWidth={WIDTH}
    ignoredDomTags={IGNORED_TAGS}
    ignoreDomNode={isHidden}
    systemFonts={fonts}
    fallbackFonts={families}
    baseStyle={{
      ...regular,
      color: textSecondaryColor,
      fontSize: moderateScale(13),
      lineHeight: LINE_HEIGHT_BASE,
    }}
    tagsStyles={tagStyles(textPrimaryColor, textLinkColor)}
    defaultTextProps={{ allowFontScaling: false }}
    renderersProps={{ img: { enableExperimentalPercentWidth: true }, a: { onPress: followLink } }}
    enableExperimentalMarginCollapsing
  />
);
