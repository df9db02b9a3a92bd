import type { CSSProperties } from 'react';
import { AppColors, css } from './AppColors';

interface Coloured {
  myColor?: number;
}

const black = css(AppColors.black);
/** Dark enough for small text. */
const darkGray = 'var(--text-soft)';

/** The steps that the theme's text sizes have. */
const size = {
  tiny: 'var(--size-tiny)',
  small: 'var(--size-small)',
  body: 'var(--size-body)',
  large: 'var(--size-large)',
  title: 'var(--size-title)',
  display: 'var(--size-display)',
};

/** The font of quotes. The screens that show quotes load it. */
const raleway = "'Raleway Variable', var(--font)";

const mediumTextBold = (): CSSProperties => ({ fontSize: size.small, fontWeight: 700, color: black });

/** The app's text styles. What a style leaves out comes from the text around it. */
export const Styles = {
  smallText: ({ myColor = AppColors.black }: Coloured = {}): CSSProperties => ({
    fontSize: size.tiny,
    color: css(myColor),
  }),
  smallTextBold: (): CSSProperties => ({ fontSize: size.tiny, fontWeight: 700, color: black }),
  extraMinText: (): CSSProperties => ({ fontSize: size.tiny, fontWeight: 400, color: darkGray }),
  profileValueStyle: (): CSSProperties => ({ fontSize: size.small, color: black }),
  mediumText: ({ myColor = AppColors.black }: Coloured = {}): CSSProperties => ({
    fontSize: size.small,
    color: css(myColor),
  }),
  mediumTextBold,
  businessTitles: mediumTextBold,
  profileLabelStyle: (): CSSProperties => ({ fontSize: size.small, fontWeight: 700, color: darkGray }),
  quotesBusinessNameText: (): CSSProperties => ({
    fontSize: size.small,
    fontWeight: 900,
    color: black,
    fontFamily: raleway,
  }),
  extraMediumText: (): CSSProperties => ({ fontSize: size.body, color: darkGray }),
  quotesUserNameText: (): CSSProperties => ({
    fontSize: size.body,
    fontWeight: 900,
    color: black,
    fontFamily: raleway,
  }),
  largeText: (): CSSProperties => ({ fontSize: size.large, color: black }),
  largeBoldText: (): CSSProperties => ({ fontSize: size.large, fontWeight: 700, color: black }),
  largeExtraBoldText: (): CSSProperties => ({
    fontSize: size.large,
    fontWeight: 700,
    color: black,
    fontFamily: 'var(--font)',
  }),
  appBarTitle: (): CSSProperties => ({ fontSize: size.large, fontWeight: 700, color: 'var(--accent-text)' }),
  extraLargeBoldText: (): CSSProperties => ({ fontSize: size.title, fontWeight: 700, color: black }),
  textAmountStyle: (): CSSProperties => ({ fontSize: size.display, fontWeight: 700, color: black }),
  linkText: (): CSSProperties => ({ textDecoration: 'underline' }),
};
