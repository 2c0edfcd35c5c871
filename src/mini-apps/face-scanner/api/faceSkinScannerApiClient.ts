/** The way to the scanner's function, for all of its tools. */
export * as faceSkinScannerApiClient from './operations';
