import type { ReactNode } from 'react';

/** The drawing library's browser half takes children too, only its types forget to say so. */
declare module 'react-native-svg/lib/typescript/web/types' {
  interface BaseProps {
    children?: ReactNode;
  }
}
