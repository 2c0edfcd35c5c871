import { createContext, type ReactNode, use } from 'react';
import { colors } from '@/elements/theme';

const pale = [colors.glassGray, colors.gradientPrimaryEnd] as const;

/** Surgery packages have light text on navy, all others dark text on white. */
const themeOf = (isSurgery: boolean) =>
  ({
    backgroundColor: isSurgery ? colors.fillNavy : colors.fillLight,
    textPrimaryVariant: isSurgery ? 'light' : 'primary',
    textSecondaryVariant: isSurgery ? 'quinary' : 'secondary',
    textRatingVariant: isSurgery ? 'rating' : 'primary',
    textBrandVariant: isSurgery ? 'lightblue' : 'brand',
    scoreVariant: isSurgery ? 'light' : 'emphasis',
    iconVariant: isSurgery ? 'weak' : 'brand',
    brandCardGradient: isSurgery ? ([colors.fillCerulean, colors.fillNavy] as const) : pale,
    brandCardGradientAngle: isSurgery ? -90 : 180,
    relatedContentCardGradient: isSurgery ? ([colors.fillNavy, colors.fillCerulean] as const) : pale,
    locationNearestBackground: isSurgery ? '#194680' : colors.fillSecondary,
  }) as const;

const light = themeOf(false);
const surgery = themeOf(true);

const ProductTheme = createContext(light);

type Props = { isSurgery: boolean; children: ReactNode };

/** The colours of a package's page. */
export const ThemeProvider = ({ isSurgery, children }: Props) => (
  <ProductTheme value={isSurgery ? surgery : light}>{children}</ProductTheme>
);

export const useProductThemeVariant = () => use(ProductTheme);
