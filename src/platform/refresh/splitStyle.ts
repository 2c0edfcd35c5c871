import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** What places an element among others, as against what it looks like. */
const PLACE =
  /^(margin|flex(?!Direction|Wrap)|(min|max)?(width|height)$|alignSelf|position|top|right|bottom|left|start|end|inset|zIndex|display|aspectRatio)/i;

/** For an element that steps in between: it takes the place, what is inside keeps the looks. */
export const splitStyle = (style: StyleProp<ViewStyle>) => {
  const parts = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(parts.filter(([name]) => PLACE.test(name))) as ViewStyle,
    looks: Object.fromEntries(parts.filter(([name]) => !PLACE.test(name))) as ViewStyle,
  };
};
