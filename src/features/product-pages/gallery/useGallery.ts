import { useEffect, useReducer, useRef } from 'react';
import type { CarouselRef } from '@/elements/carousel/Carousel';
import { GALLERY_START, moveInGallery } from './galleryPlace';

/** The state that a gallery in a page shares with the `ProductGalleryModal` over it. */
export const useGallery = () => {
  const [place, move] = useReducer(moveInGallery, GALLERY_START);
  const carousel = useRef<CarouselRef>(null);

  // The carousel behind the full-screen gallery follows without animation, so that nothing moves when the gallery closes.
  useEffect(() => {
    if (place.isFullScreen) carousel.current?.scrollTo(place.page, { animated: false });
  }, [place]);

  return {
    place,
    move,
    /** The ref for the carousel in the page, if there is one. */
    carousel,
    open: (page: number) => move({ type: 'opened', page }),
  };
};

export type Gallery = ReturnType<typeof useGallery>;
