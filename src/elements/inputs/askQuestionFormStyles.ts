import { StyleSheet } from 'react-native';
import { roundBottom, roundTop } from '../shapes';

/** A text area and the row below it that read as one rounded box. */
export const askQuestionFormStyles = StyleSheet.create({
  body: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  container: { boxShadow: 'none' },
  input: {
    height: 90,
    paddingTop: 12,
    // Android's default is the middle.
    verticalAlign: 'top',
    borderWidth: 0,
    borderRadius: 0,
    ...roundTop(20),
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 10,
    paddingRight: 16,
    paddingBottom: 16,
    marginTop: -14,
    ...roundBottom(20),
  },
  counter: { alignSelf: 'center' },
  button: { alignSelf: 'flex-end' },
});
