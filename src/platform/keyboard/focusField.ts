import { codegenNativeCommands, type TextInput } from 'react-native';

const commands = codegenNativeCommands<{ focus: (field: TextInput) => void }>({ supportedCommands: ['focus'] });

/** Brings the keyboard, too. A field's own `focus` doesn't ask again for one that its window came too late for. */
export const focusField = commands.focus;
