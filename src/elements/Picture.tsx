import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { noItemImage } from './pictures/noItemImage';
import { usePictureCachePolicy } from './pictures/pictureCache';

type Props = Omit<ImageProps, 'source' | 'transition' | 'onLoad'> & {
  /** A URL, or a picture that comes with the app. */
  source: string | number | null | undefined;
  /** Drawn when there is no picture, or it doesn't arrive. */
  fallback?: number | null;
};

/** Pictures that were loaded since the app started. They appear at once, only new ones fade in. */
const seen = new Set<Props['source']>();

/** A picture that is cached on the phone, unless it is private (see `PrivatePicturesContext`). */
export const Picture = ({ source, fallback = noItemImage, onError, ...rest }: Props) => {
  const [broken, setBroken] = useState<Props['source']>();
  const shown = source && source !== broken ? source : fallback;
  const cachePolicy = usePictureCachePolicy(shown);
  return (
    <Image
      cachePolicy={cachePolicy}
      transition={seen.has(shown) ? null : 150}
      aria-hidden={!rest.alt}
      {...rest}
      source={typeof shown === 'string' ? { uri: shown } : shown}
      // A "data:" URL is the picture itself, and would stay in memory.
      onLoad={() => String(shown).startsWith('data:') || seen.add(shown)}
      onError={(event) => {
        setBroken(source);
        onError?.(event);
      }}
    />
  );
};
