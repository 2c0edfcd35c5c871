import { Image, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { noItemImage } from './pictures/noItemImage';
import { usePictureCachePolicy } from './pictures/pictureCache';

type Props = Omit<ImageProps, 'source' | 'transition' | 'onLoad'> & {
  /** An address, or a picture of the app's own. */
  source: string | number | null | undefined;
  /** Drawn when there is no picture, or it doesn't arrive. */
  fallback?: number | null;
};

/** What was shown since the start. It stands at once when it is drawn again; only a new picture fades in. */
const seen = new Set<Props['source']>();

/** A picture, kept on the phone once it was seen unless it is private. */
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
      onLoad={() => seen.add(shown)}
      onError={(event) => {
        setBroken(source);
        onError?.(event);
      }}
    />
  );
};
