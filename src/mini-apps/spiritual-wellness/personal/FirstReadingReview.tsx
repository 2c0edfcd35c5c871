import { useEffect, useRef } from 'react';
import { ReviewModal, type ReviewModalRef } from '@/entries/ReviewModal';
import { fastRecord } from '@/platform/storage/fastRecord';

const firstReading = fastRecord('spiritual_wellness_first_reading_completed', false);

/** Lets the user read a little first. */
const REVIEW_DELAY_MS = 5000;

/** Asks to rate the app after the first report on this phone, and never again. */
export const FirstReadingReview = () => {
  const review = useRef<ReviewModalRef>(null);
  useEffect(() => {
    if (firstReading.read()) return;
    firstReading.write(true);
    const timer = setTimeout(() => review.current?.open(), REVIEW_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);
  return <ReviewModal ref={review} />;
};
