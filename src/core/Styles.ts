import type { CSSProperties } from 'react';
import { AppColors, css } from './AppColors';

interface Coloured {
  myColor?: number;
}

const black = css(AppColors.black);
const darkGray = css(AppColors.darkGray);

/** Named here, loaded by the screens that draw quotes. */
const raleway = "'Raleway Variable', var(--font)";

const mediumTextBold = (): CSSProperties => ({ fontSize: 14, fontWeight: 700, color: black });

/** The app's text styles. What a style leaves out comes from the text around it. */
export const Styles = {
  smallText: ({ myColor = AppColors.black }: Coloured = {}): CSSProperties => ({ fontSize: 12, color: css(myColor) }),
  smallTextBold: (): CSSProperties => ({ fontSize: 12, fontWeight: 700, color: black }),
  extraMinText: (): CSSProperties => ({ fontSize: 12, fontWeight: 400, color: darkGray }),
  profileValueStyle: (): CSSProperties => ({ fontSize: 13, color: black }),
  mediumText: ({ myColor = AppColors.black }: Coloured = {}): CSSProperties => ({ fontSize: 14, color: css(myColor) }),
  mediumTextBold,
  businessTitles: mediumTextBold,
  profileLabelStyle: (): CSSProperties => ({ fontSize: 14, fontWeight: 700, color: darkGray }),
  quotesBusinessNameText: (): CSSProperties => ({ fontSize: 14, fontWeight: 900, color: black, fontFamily: raleway }),
  extraMediumText: (): CSSProperties => ({ fontSize: 15, color: darkGray }),
  quotesUserNameText: (): CSSProperties => ({ fontSize: 16, fontWeight: 900, color: black, fontFamily: raleway }),
  largeText: (): CSSProperties => ({ fontSize: 17, color: black }),
  largeBoldText: (): CSSProperties => ({ fontSize: 17, fontWeight: 700, color: black }),
  largeExtraBoldText: (): CSSProperties => ({ fontSize: 17, fontWeight: 700, color: black, fontFamily: 'var(--font)' }),
  appBarTitle: (): CSSProperties => ({ fontSize: 17, fontWeight: 700, color: 'var(--accent)' }),
  extraLargeBoldText: (): CSSProperties => ({ fontSize: 23, fontWeight: 700, color: black }),
  textAmountStyle: (): CSSProperties => ({ fontSize: 30, fontWeight: 700, color: black }),
  linkText: (): CSSProperties => ({ textDecoration: 'underline' }),
};
