import type { ReactNode } from 'react';

/** In a browser the library accepts children too, only its types don't say so. */
declare module 'react-native-svg/lib/typescript/web/types' {
  interface BaseProps {
    children?: ReactNode;
  }
}
