/**
 * What an alert shows; a button without `onPress` just closes it.
 */
export type AlertButton = { text: string; style?: 'default' | 'cancel' | 'destructive'; onPress?: () => void };

export type AlertContent = { title: string; message?: string; buttons: AlertButton[] };
