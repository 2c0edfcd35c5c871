import { codegenNativeCommands, type TextInput } from 'react-native';

const commands = codegenNativeCommands<{ focus: (field: TextInput) => void }>({ supportedCommands: ['focus'] });

/** Focuses a field and opens the keyboard, even if the field has the focus already: `focus()` would do nothing then. */
export const focusField = commands.focus;
