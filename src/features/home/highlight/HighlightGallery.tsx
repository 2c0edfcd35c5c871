/*
 * Shows a horizontal row of pictures of equal height, each as wide as its proportions ask for. The
 * sizes are measured first, in a query, and the row is drawn once all widths are there.
 */
import { useQuery } from '@tanstack/react-query';
import { Image, StyleSheet } from 'react-native';
import { Picture } from '@/elements/Picture';
import { ScrollView } from '@/elements/ScrollView';
import { moderateScale } from '@/elements/scaling';
import { reportError } from '@/platform/errorReports/reportError';

const HEIGHT = moderateScale(122);

/** A picture's width at the row's height. If its size can't be read, it is a square. */
const widthOf = async (address: string | undefined) => {
  if (!address) return HEIGHT;
  try {
    const [width, height] = await new Promise<[number, number]>((done, fail) =>
      Image.getSize(address, (...size) => done(size), fail),
    );
    // A picture of 800 by 400 becomes 2 * HEIGHT wide. A size of 0 by 0 gives NaN, which falls
    // back to a square.
    return (width / height) * HEIGHT || HEIGHT;
  } catch (error) {
    // Caught for each picture by itself: a rejection would make `Promise.all` fail and hide the
    // whole row.
    reportError(error);
    return HEIGHT;
  }
};

/** The campaign's pictures in their own proportions. Nothing is drawn until these are known. */
export const HighlightGallery = ({ pictures }: { pictures: (string | undefined)[] }) => {
  // The addresses are part of the key, so a changed list is measured anew, while the same list in
  // the cache never goes stale. The widths keep the order of the pictures, which is why they can
  // be read by index below.
  const { data: widths } = useQuery({
    queryKey: ['highlights', 'gallery', ...pictures],
    queryFn: () => Promise.all(pictures.map(widthOf)),
    staleTime: Number.POSITIVE_INFINITY,
  });
  if (!widths) return null;
  return (
    <ScrollView
      horizontal
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={styles.gallery}
      contentContainerStyle={styles.row}
    >
      {pictures.map((address, index) => (
        <Picture key={`${address} ${index}`} source={address} style={[styles.picture, { width: widths[index] }]} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  gallery: { flexGrow: 0, marginTop: 20 },
  row: { gap: 4, paddingHorizontal: 16 },
  picture: { height: HEIGHT, borderRadius: 15 },
});
