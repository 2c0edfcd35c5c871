export type LocalFile = { uri: string; name: string; mimeType: string };
