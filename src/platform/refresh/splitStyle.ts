import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** The style properties that place an element, as opposed to its looks. */
const PLACE =
  /^(margin|flex(?!Direction|Wrap)|(min|max)?(width|height)$|alignSelf|position|top|right|bottom|left|start|end|inset|zIndex|display|aspectRatio)/i;

/** Splits a style for a new wrapper: the wrapper gets the placement, the element inside keeps the looks. */
export const splitStyle = (style: StyleProp<ViewStyle>) => {
  const parts = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(parts.filter(([name]) => PLACE.test(name))) as ViewStyle,
    looks: Object.fromEntries(parts.filter(([name]) => !PLACE.test(name))) as ViewStyle,
  };
};
