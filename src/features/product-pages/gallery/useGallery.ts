import { useEffect, useReducer, useRef } from 'react';
import type { CarouselRef } from '@/elements/carousel/Carousel';
import { GALLERY_START, moveInGallery } from './galleryPlace';

/** The place that a gallery in a page shares with the `ProductGalleryModal` over it. */
export const useGallery = () => {
  const [place, move] = useReducer(moveInGallery, GALLERY_START);
  const carousel = useRef<CarouselRef>(null);

  // Behind the full-screen gallery the carousel in the page follows at once, so that nothing jumps when it is seen again.
  useEffect(() => {
    if (place.isFullScreen) carousel.current?.scrollTo(place.page, { animated: false });
  }, [place]);

  return {
    place,
    move,
    /** For the carousel in the page, if there is one. */
    carousel,
    open: (page: number) => move({ type: 'opened', page }),
  };
};

export type Gallery = ReturnType<typeof useGallery>;
